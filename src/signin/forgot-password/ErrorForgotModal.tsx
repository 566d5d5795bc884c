import { StyleSheet } from 'react-native';

import { useTranslation } from '@/i18n';
import { AModal, I18Text, KeyboardScrollView, MainButton } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useLast } from '@/ui/motion';
import { COLOR } from '@/ui/theme';

interface ErrorForgotModalProps {
  visible: boolean;
  /** Why no code could be sent. */
  title: string;
  onClose: () => void;
}

export function ErrorForgotModal({ visible, title, onClose }: ErrorForgotModalProps) {
  const { t } = useTranslation();
  // On its way out it keeps its text.
  const message = useLast(visible ? title : undefined);
  return (
    <AModal
      isShow={visible}
      position="center"
      label={t('common.noticeError')}
      containerStyle={styles.card}
      onDismiss={onClose}
    >
      <I18Text tx="common.noticeError" size="md" weight="bold" align="center" />
      <KeyboardScrollView style={styles.message}>
        <I18Text text={message} align="center" />
      </KeyboardScrollView>
      <MainButton label="Ok" look="quiet" onPress={onClose} />
    </AModal>
  );
}

const styles = StyleSheet.create({
  card: { width: 320, maxWidth: '90%', maxHeight: '90%', padding: SPACE.dialog, backgroundColor: COLOR.white },
  message: { flexGrow: 0, flexShrink: 1 },
});
