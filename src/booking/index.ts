export { BlockTopicRegistrationView } from './booked/BlockTopicRegistrationView';
export { DailyTopicRegisteredView } from './booked/DailyTopicRegisteredView';
export { useJoin } from './booked/useJoin';
export { type KnownTeacher, ModInfoModal, useModInfoRef } from './profile/ModInfoModal';
export { DailyFavouriteModButton } from './relation/DailyFavouriteModButton';
export { topicSchedule } from './schedule/schedule';
export { LoadingTeacher } from './teachers/LoadingTeacher';
export { TeacherViewItem } from './teachers/TeacherViewItem';
export { TrialTimeView } from './times/TrialTimeView';
