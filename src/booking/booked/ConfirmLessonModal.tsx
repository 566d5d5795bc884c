import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { type TranslationKey, useTranslation } from '@/i18n';
import { BottomSheet, type BottomSheetRef, CloseButton, I18Text, MainButton, useSheet } from '@/ui';
import { SPACE } from '@/ui/layout/space';

export interface LessonQuestion {
  title: TranslationKey;
  message: TranslationKey;
  yes: TranslationKey;
  /** "Close" unless said. */
  no?: TranslationKey;
}

interface ConfirmLessonModalProps {
  ref: Ref<BottomSheetRef>;
  /** Has to be there when the sheet opens. */
  question?: LessonQuestion;
  onConfirm: () => void;
  /** Called once when it has gone, whatever the answer. */
  onDismiss?: () => void;
}

/** Asks before a lesson is taken or booked that the learner has had or booked already. */
export function ConfirmLessonModal({ ref, question, onConfirm, onDismiss }: ConfirmLessonModalProps) {
  const { t } = useTranslation();
  const sheet = useSheet(ref);
  const close = () => sheet.current?.dismiss();
  const confirm = () => {
    onConfirm();
    close();
  };
  return (
    <BottomSheet ref={sheet} onDismiss={onDismiss} label={question && t(question.title)}>
      <View style={styles.content}>
        <I18Text tx={question?.title} role="heading" size="lg" weight="medium" style={styles.title} />
        <I18Text tx={question?.message} style={styles.message} />
        <View style={styles.buttons}>
          <MainButton tx={question?.no ?? 'common.action_close'} look="quiet" onPress={close} style={styles.button} />
          <MainButton tx={question?.yes} onPress={confirm} style={styles.button} />
        </View>
        <CloseButton onPress={close} style={styles.close} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACE.blocks, padding: SPACE.dialog, paddingTop: 8 },
  title: { paddingEnd: 40 },
  message: { lineHeight: 22 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 8 },
  button: { flex: 1, minWidth: 120 },
  close: { position: 'absolute', top: 4, end: 20 },
});
