/*
 * Shows the service's reasons as a list to tick in a bottom sheet, with a button that sends the
 * report. The parent opens the sheet through the ref, while the list, the ticks and the sending
 * come from `useTeacherReport`. The cross and a finished sending both dismiss the sheet.
 */
import { type Ref, type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomSheet, type BottomSheetRef, ChasingDots, FailureView, MainButton, SheetHeader, useSheet } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { ReportItemView } from './ReportItemView';
import { useTeacherReport } from './useTeacherReport';

/**
 * For the parent that opens the sheet; it is null until the sheet is mounted.
 */
export const useReportIssueRef = (): RefObject<BottomSheetRef | null> => useRef<BottomSheetRef>(null);

/** The learner has a problem with the teacher. What was ticked and written stays as long as the room. */
export function ReportIssueModal({ ref }: { ref: Ref<BottomSheetRef> }) {
  const sheet = useSheet(ref);
  const close = () => sheet.current?.dismiss();
  // Called outside the sheet's content, so the ticks and the words belong to this component and
  // outlast a dismissed sheet.
  const report = useTeacherReport(close);
  const { reasons } = report;
  // While `reasons` is undefined the dots wait; an empty list shows the failure with a retry, and
  // otherwise the rows appear. The button is disabled in the first two cases, as there is nothing
  // to tick.
  return (
    <BottomSheet ref={sheet}>
      <SheetHeader tx="feedback.reportStudentIssueTitle" onClose={close} />
      <View style={styles.content}>
        {reasons?.length === 0 && <FailureView error={report.error} onRetry={report.load} isQuiet />}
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
        <MainButton
          tx="common.actionSend"
          disabled={!reasons?.length}
          isLoading={report.isSending}
          onPress={report.send}
          style={styles.send}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: SPACE.page, paddingVertical: 12 },
  waiting: { alignItems: 'center', padding: SPACE.dialog },
  send: { marginTop: 12 },
});
