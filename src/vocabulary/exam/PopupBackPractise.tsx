import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { Id } from '@/core/model/Id';
import { wait } from '@/core/wait';
import { useTranslation } from '@/i18n';
import { $router } from '@/shell/router';
import { I18Text, MainButton, Overlay } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { $styles, COLOR } from '@/ui/theme';

interface PopupBackPractiseProps {
  visible: boolean;
  onClose: () => void;
  examID: Id;
}

/** Asks whoever wants to leave an exam. Who agrees sees the result so far. */
export function PopupBackPractise({ visible, onClose, examID }: PopupBackPractiseProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const agree = async () => {
    onClose();
    await wait(500);
    // The learner may have gone elsewhere, or a lesson may have begun.
    if (navigation.isFocused()) $router.replace('PracticeResult', { examID });
  };
  return (
    <Overlay
      isShown={visible}
      onClose={onClose}
      from="bottom"
      dim={0.5}
      label={t('notification.title')}
      style={styles.card}
    >
      <I18Text tx="notification.title" role="heading" weight="bold" size="md" align="center" />
      <I18Text tx="vocabulary.exitPracticeConfirm" align="center" />
      <View style={styles.buttons}>
        <MainButton
          tx="profile.purchasehistory.cancel"
          look="white"
          style={[styles.button, styles.outlined]}
          onPress={onClose}
        />
        <MainButton tx="common.actionAgree" look="blue" style={styles.button} onPress={() => void agree()} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    ...$styles.shadowAll,
    width: '90%',
    maxWidth: 400,
    gap: 12,
    padding: SPACE.dialog,
    borderRadius: 16,
    backgroundColor: COLOR.white,
  },
  /** One above the other where their words wouldn't fit. */
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 12 },
  button: { flexGrow: 1, flexShrink: 1, flexBasis: 100, minWidth: 0 },
  outlined: { borderWidth: 1, borderColor: COLOR.gray[300] },
});
