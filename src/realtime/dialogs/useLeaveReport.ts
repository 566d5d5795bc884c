import { useState } from 'react';

import { api } from '@/core/api';
import type { LeaveReport } from '@/core/api/common';
import type { ReportReason } from '@/core/model/socialRecords';
import { useReportReasons } from '@/core/queries/useReportReasons';
import { useUserInfo } from '@/core/store/accessors';
import { useIsThere } from '@/core/useIsThere';
import { useTask } from '@/core/useTask';
import { write } from '@/core/write';

import { usePopup } from '../popups/usePopup';
import { canSend, leaveReport } from './leaveReport';

const sendReport = write(
  (report: Omit<LeaveReport, 'nonce'>, nonce: string) => api.common.reportIssue({ nonce, ...report }),
  { nonce: true },
);

/** Why the learner left: the service's reasons, the choice among them, and its sending. */
export function useLeaveReport(roomId: string) {
  const { hidePopup } = usePopup();
  const user = useUserInfo();
  const { reasons, error, load } = useReportReasons('leave_room');
  const [reason, select] = useState<ReportReason>();
  const [detail, setDetail] = useState('');
  const isThere = useIsThere();

  const { isBusy, run } = useTask(async (chosen: ReportReason) => {
    await sendReport(leaveReport(chosen, detail, user?.id, roomId));
    // Closed meanwhile by hand: the popup that shows now is another one.
    if (isThere.current) hidePopup();
  });

  return {
    reasons,
    error,
    load,
    reason,
    select,
    detail,
    setDetail,
    canSend: canSend(reason, detail),
    isSending: isBusy,
    send: () => void (canSend(reason, detail) && run(reason)),
    close: hidePopup,
  };
}
