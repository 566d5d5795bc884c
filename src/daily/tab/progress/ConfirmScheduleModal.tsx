import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { BottomSheet, type BottomSheetRef, CloseButton, I18Text, MainButton } from '@/ui';

interface ConfirmScheduleModalProps {
  ref: RefObject<BottomSheetRef | null>;
  onConfirm: () => void;
}

/** Asks before a test is booked that is booked already. */
export function ConfirmScheduleModal({ ref, onConfirm }: ConfirmScheduleModalProps) {
  const { t } = useTranslation();
  const close = () => ref.current?.dismiss();
  return (
    <BottomSheet ref={ref} dim={0.8} label={t('common.action_reschedule_title')}>
      <View style={styles.content}>
        <I18Text tx="common.action_reschedule_title" role="heading" size="lg" weight="medium" align="center" />
        <I18Text tx="common.action_restudied_mes" align="center" />
        <View style={styles.buttons}>
          <MainButton tx="common.action_close" look="quiet" onPress={close} style={styles.button} />
          <MainButton tx="common.continuebtn" onPress={onConfirm} style={styles.button} />
        </View>
        <CloseButton onPress={close} style={styles.close} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 24, paddingTop: 8 },
  buttons: { flexDirection: 'row', gap: 12, paddingTop: 8 },
  button: { flex: 1, minWidth: 0 },
  close: { position: 'absolute', end: 16, top: 8 },
});
