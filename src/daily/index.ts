export { OutlineLabel } from './buttons/OutlineLabel';
export { TopicButtonComponent } from './buttons/TopicButtonComponent';
export { HomeworkButton } from './hashtag/HomeworkButton';
export { CanScheduleModal, type CanScheduleRef } from './detail/step/CanScheduleModal';
export { SuggestedTeachers } from './older/blocks/SuggestedTeachers';
export { useFavouritesOf } from './older/blocks/useFavouritesOf';
export { openScheduledTopic, pictureOf, placeOf, scheduledPlaceOf } from './openTopic';
export { CardRow } from './tab/rows/CardRow';
export { RowTitle } from './tab/rows/RowTitle';
