export { OutlineLabel } from './buttons/OutlineLabel';
export { TopicButtonComponent } from './buttons/TopicButtonComponent';
export { HomeworkButton } from './hashtag/HomeworkButton';
export { CanScheduleModal, type CanScheduleRef } from './detail/step/CanScheduleModal';
export { selectModParams } from './detail/step/selectModParams';
export { useListenRoomModal } from './listen/listenRoom';
export { openScheduledTopic, pictureOf, placeOf, scheduledPlaceOf } from './openTopic';
export { CardRow } from './tab/rows/CardRow';
export { RowTitle } from './tab/rows/RowTitle';
