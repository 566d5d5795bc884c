/** Under construction: the teacher has turned the learner's camera off. */
export const CameraDisabledModal = (): null => null;
