export { KickedByModDialog } from './KickedByModDialog';
export { LeaveRoomReportDialog } from './LeaveRoomReportDialog';
export { LeaveRoomWarningDialog } from './LeaveRoomWarningDialog';
export { MaxLevelFinishView } from './MaxLevelFinishView';
export { ModalGlobalLevelUp } from './ModalGlobalLevelUp';
export { NoLevelUpView } from './NoLevelUpView';
export { ScheduleCancelledView } from './ScheduleCancelledView';
