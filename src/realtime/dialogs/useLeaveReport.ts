import { useEffect, useRef, useState } from 'react';

import { api } from '@/core/api';
import { expectSuccess, isSuccess } from '@/core/http';
import type { ReportReason } from '@/core/model/socialRecords';
import { $notifier } from '@/core/notices';
import { useUserInfo } from '@/core/store/accessors';

import { usePopup } from '../popups/usePopup';
import { canSend, leaveReport } from './leaveReport';

/** Why the learner left: the service's reasons, the choice among them, and its sending. */
export function useLeaveReport(roomId: string) {
  const { hidePopup } = usePopup();
  const user = useUserInfo();
  /** Undefined while they are on their way. */
  const [reasons, setReasons] = useState<ReportReason[]>();
  const [reason, select] = useState<ReportReason>();
  const [detail, setDetail] = useState('');
  const [isSending, setSending] = useState(false);
  const isOpen = useRef(true);

  useEffect(() => {
    isOpen.current = true;
    api.common
      .getReportReason('leave_room')
      .then((reply) => setReasons((isSuccess(reply) && reply.data) || []))
      .catch(() => setReasons([]));
    return () => void (isOpen.current = false);
  }, []);

  const send = async () => {
    if (!canSend(reason, detail) || isSending) return;
    setSending(true);
    try {
      expectSuccess(await api.common.reportIssue(leaveReport(reason, detail, user?.id, roomId)));
      // Closed meanwhile by hand: the popup that shows now is another one.
      if (isOpen.current) hidePopup();
    } catch (error) {
      $notifier.errorMessage(error);
      setSending(false);
    }
  };

  return {
    reasons,
    reason,
    select,
    detail,
    setDetail,
    canSend: canSend(reason, detail),
    isSending,
    send,
    close: hidePopup,
  };
}
