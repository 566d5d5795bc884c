/** Under construction: the teacher has the learner hold the button to talk. */
export const RestrictedTalkingModal = (): null => null;
