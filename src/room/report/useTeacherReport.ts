/*
 * Keeps the ticks and the words for a report about the teacher and sends them. `send` first checks
 * that no required words are missing; then the task builds the report, shows the service's message
 * and calls `onSent`.
 */
import { useState } from 'react';

import { api } from '@/core/api';
import type { TeacherReport } from '@/core/api/relation';
import type { ReportReason } from '@/core/model/socialRecords';
import { $alert, $notifier } from '@/core/notices';
import { useReportReasons } from '@/core/queries/useReportReasons';
import { toggled } from '@/core/toggled';
import { useTask } from '@/core/useTask';
import { write } from '@/core/write';
import { $t } from '@/i18n';
import { room } from '@/realtime/services';

import { lacksDetail, teacherReport } from './teacherReport';

const sendReport = write(
  (report: Omit<TeacherReport, 'nonce'>, nonce: string) => api.relation.postReportIssue({ nonce, ...report }),
  { nonce: true },
);

/** What is the matter with the teacher: the service's reasons, the choice among them, and its sending. */
export function useTeacherReport(onSent: () => void) {
  const { reasons, error, load } = useReportReasons('room_issue');
  const [ticked, setTicked] = useState<readonly ReportReason[]>([]);
  const [detail, setDetail] = useState('');

  const { isBusy, run } = useTask(async () => {
    // The room is read at the moment of sending, so the report names the room that is current
    // then.
    const { message } = await sendReport(teacherReport(ticked, detail, room.snapshot.get().room));
    $notifier.success(message ?? '');
    // Reached after a successful sending; a failure leaves the sheet open with its ticks.
    onSent();
  });

  return {
    reasons,
    error,
    load,
    // Compares the objects themselves: an equal reason with the same id but from another list
    // would not count as ticked.
    isTicked: (reason: ReportReason) => ticked.includes(reason),
    tick: (reason: ReportReason) => setTicked((now) => toggled(now, reason)),
    detail,
    setDetail,
    isSending: isBusy,
    // With words missing the task does not start, so the button never shows as loading.
    send: () => (lacksDetail(ticked, detail) ? $alert.show($t('feedback.requireEnterReason')) : void run()),
  };
}
