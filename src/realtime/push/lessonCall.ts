/** The action of a push that rings: the service offers a lesson. */
export const LESSON_CALL = 'ACCEPT_SCHEDULE_ROOM';
