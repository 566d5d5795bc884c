import { ScrollView, StyleSheet, View } from 'react-native';

import type { ReportReason } from '@/core/model/socialRecords';
import { $t } from '@/i18n';
import { ChasingDots, CloseButton, FailureView, I18Text, Icon, MainButton, TextField, Touch } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { useMaxDimensions } from '@/ui/layout/useMaxDimensions';
import { COLOR } from '@/ui/theme';

import { DialogCard } from './DialogCard';
import { useLeaveReport } from './useLeaveReport';

/** Asks why the learner left the lesson. */
export function LeaveRoomReportDialog({ roomId }: { roomId: string }) {
  const { maxHeight } = useMaxDimensions();
  const report = useLeaveReport(roomId);
  return (
    <DialogCard style={[styles.card, { maxHeight }]}>
      <View style={styles.header}>
        <I18Text tx="common.leaveRoomTrackingTitle" size="md" weight="bold" role="heading" style={styles.title} />
        <CloseButton onPress={() => report.close()} />
      </View>
      {!report.reasons && (
        <View style={styles.waiting}>
          <ChasingDots color={COLOR.gray[400]} />
        </View>
      )}
      {report.reasons?.length === 0 && <FailureView isQuiet error={report.error} onRetry={report.load} />}
      <ScrollView
        role="radiogroup"
        aria-label={$t('common.leaveRoomTrackingTitle')}
        keyboardShouldPersistTaps="handled"
        style={styles.reasons}
      >
        {report.reasons?.map((reason) => (
          <ReasonRow
            key={reason.id}
            reason={reason}
            isSelected={reason.id === report.reason?.id}
            onPress={() => report.select(reason)}
          />
        ))}
      </ScrollView>
      {report.reason?.detail_required && (
        <TextField
          multiline
          value={report.detail}
          onChangeText={report.setDetail}
          placeholderTx="feedback.requireEnterReason"
          autoCapitalize="sentences"
          autoCorrect
        />
      )}
      <MainButton
        tx="common.actionSend"
        look="blue"
        disabled={!report.canSend}
        isLoading={report.isSending}
        onPress={report.send}
      />
    </DialogCard>
  );
}

interface ReasonRowProps {
  reason: ReportReason;
  isSelected: boolean;
  onPress: () => void;
}

const ReasonRow = ({ reason, isSelected, onPress }: ReasonRowProps) => (
  <Touch role="radio" aria-checked={isSelected} onPress={onPress} style={styles.reason}>
    <Icon icon={isSelected ? 'ratioSelected' : 'ratio'} size={24} />
    <I18Text text={reason.content} style={styles.content} />
  </Touch>
);

const styles = StyleSheet.create({
  card: { alignItems: 'stretch' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  title: { flex: 1 },
  waiting: { alignItems: 'center', padding: SPACE.dialog },
  reasons: { flexGrow: 0, flexShrink: 1, ...(isTablet && { maxHeight: 300 }) },
  reason: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 8 },
  content: { flex: 1 },
});
