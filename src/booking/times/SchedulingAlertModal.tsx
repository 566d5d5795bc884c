/*
 * Shows an error's message in a bottom sheet that its owner opens through a ref. `onShow` stores
 * the error and presents the sheet; the close button and the main button both dismiss it. The
 * owner passes only the error, and `messageOf` turns it into text here.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { messageOf } from '@/core/http';
import { useTranslation } from '@/i18n';
import { BottomSheet, type BottomSheetRef, CloseButton, I18Text, MainButton } from '@/ui';
import { SPACE } from '@/ui/layout/space';

export interface SchedulingAlertRef {
  onShow: (error: unknown) => void;
}

/** Says why a lesson can't stand at the chosen time among the others of its course. */
export function SchedulingAlertModal({ ref }: { ref: Ref<SchedulingAlertRef> }) {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);
  // Not cleared on dismissal, so the text stays in place while the sheet leaves. The next `onShow`
  // replaces it.
  const [error, setError] = useState<unknown>();
  const dismiss = () => sheet.current?.dismiss();
  // The handle exists only while this component is mounted. BookTimeView relies on that: an empty
  // ref tells it to report the error elsewhere.
  useImperativeHandle(ref, () => ({
    onShow(refusal) {
      setError(refusal);
      sheet.current?.present();
    },
  }));
  return (
    <BottomSheet ref={sheet} label={t('notification.noti')}>
      <View style={styles.content}>
        <View style={styles.header}>
          <I18Text tx="notification.noti" role="heading" size="lg" weight="medium" style={styles.title} />
          <CloseButton onPress={dismiss} />
        </View>
        <I18Text text={messageOf(error)} style={styles.message} />
        <MainButton tx="common.action_gotit" onPress={dismiss} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACE.blocks, padding: SPACE.dialog, paddingTop: 8 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  message: { lineHeight: 22, marginBottom: 8 },
});
