import { type ComponentProps, useEffect } from 'react';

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
import { popups } from '@/realtime/services';
import type * as after from '@/room/after';
import { lazyView } from '@/ui/lazyView';

/** A popup whose code can't be had makes way: it would cover the app with nothing to press. */
function PassedOver(): null {
  useEffect(() => popups.hidePopup(), []);
  return null;
}

/** What follows a lesson. It has to appear without a connection, too. */
const afterLesson = <Name extends keyof typeof after>(name: Name) =>
  lazyView<ComponentProps<(typeof after)[Name]>>(
    () => import('@/room/after').then((module) => ({ default: module[name] as never })),
    { isAhead: true, Failed: PassedOver },
  );

/** Which view each kind of popup shows. */
export const popupViews: PopupViews = {
  modKicked: KickedByModDialog,
  leaveRoomTracking: LeaveRoomReportDialog,
  leaveRoomWarning: LeaveRoomWarningDialog,
  scheduleCancelled: ScheduleCancelledView,
  completeDaily: MaxLevelFinishView,
  noLevelUp: NoLevelUpView,
  levelUpGlobal: ModalGlobalLevelUp,
  rateMod: afterLesson('RateModView'),
  completeRoadmap: afterLesson('CompleteRoadmapLessonView'),
  quickRate: afterLesson('QuickRateView'),
  levelUp: afterLesson('LevelUpScreen'),
  quiz: afterLesson('QuizRoomCompleted'),
};
