import { type Ref, type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import {
  BottomSheet,
  type BottomSheetRef,
  ChasingDots,
  FailureView,
  KeyboardScrollView,
  MainButton,
  SheetHeader,
  useSheet,
} from '@/ui';
import { COLOR } from '@/ui/theme';

import { ReportItemView } from './ReportItemView';
import { useTeacherReport } from './useTeacherReport';

export const useReportIssueRef = (): RefObject<BottomSheetRef | null> => useRef<BottomSheetRef>(null);

/** The learner has a problem with the teacher. What was ticked and written stays as long as the room. */
export function ReportIssueModal({ ref }: { ref: Ref<BottomSheetRef> }) {
  const { t } = useTranslation();
  const sheet = useSheet(ref);
  const close = () => sheet.current?.dismiss();
  const report = useTeacherReport(close);
  const { reasons } = report;
  return (
    <BottomSheet ref={sheet} fillsAboveKeyboard label={t('feedback.reportStudentIssueTitle')}>
      <SheetHeader tx="feedback.reportStudentIssueTitle" onClose={close} />
      <KeyboardScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.reasons}>
        {reasons?.length === 0 && <FailureView onRetry={report.load} isQuiet />}
        {reasons ? (
          reasons.map((reason) => (
            <ReportItemView
              key={reason.id}
              item={reason}
              isSelected={report.isTicked(reason)}
              onPress={() => report.tick(reason)}
              detail={report.detail}
              onChangeText={report.setDetail}
            />
          ))
        ) : (
          <View style={styles.waiting}>
            <ChasingDots color={COLOR.gray[400]} />
          </View>
        )}
      </KeyboardScrollView>
      <View style={styles.foot}>
        <MainButton
          tx="common.actionSend"
          disabled={!reasons?.length}
          isLoading={report.isSending}
          onPress={report.send}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  reasons: { paddingHorizontal: 16, paddingVertical: 8 },
  waiting: { alignItems: 'center', padding: 24 },
  foot: { paddingHorizontal: 16, paddingVertical: 12 },
});
