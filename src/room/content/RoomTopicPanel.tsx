/** Under construction: the questions and words of the lesson. */
export const RoomTopicPanel = (): null => null;
