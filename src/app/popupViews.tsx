import { useEffect } from 'react';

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
function SupportChatPage({ visible, onDismiss }: { visible: boolean; onDismiss: () => void }) {
  useEffect(() => {
    if (!visible) return;
    onDismiss();
    $router.push('Chat');
  }, [visible, onDismiss]);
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
