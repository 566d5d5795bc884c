import { useEffect } from 'react';

import { usePopup } from '@/realtime';
import {
  KickedByModDialog,
  LeaveRoomReportDialog,
  LeaveRoomWarningDialog,
  MaxLevelFinishView,
  ModalGlobalLevelUp,
  NoLevelUpView,
  ScheduleCancelledView,
} from '@/realtime/dialogs';
import type { PopupViews } from '@/realtime/popups/popupView';
import { $router } from '@/shell/router';

/** The support chat has a page of its own until it can open above this one. */
function SupportChatPage({ visible }: { visible: boolean }) {
  const { hidePopup } = usePopup();
  useEffect(() => {
    if (!visible) return;
    hidePopup(false);
    $router.push('Chat');
  }, [visible, hidePopup]);
  return null;
}

/** Which view each kind of popup shows; one that is still to come is passed over. */
export const popupViews: PopupViews = {
  modKicked: KickedByModDialog,
  leaveRoomTracking: LeaveRoomReportDialog,
  leaveRoomWarning: LeaveRoomWarningDialog,
  scheduleCancelled: ({ id }) => <ScheduleCancelledView id={id} ChatSupportModal={SupportChatPage} />,
  completeDaily: MaxLevelFinishView,
  noLevelUp: NoLevelUpView,
  levelUpGlobal: ModalGlobalLevelUp,
  rateMod: undefined,
  completeRoadmap: undefined,
  quickRate: undefined,
  levelUp: undefined,
  quiz: undefined,
};
