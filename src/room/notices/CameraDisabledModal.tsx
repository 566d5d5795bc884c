import { NoticeSheet } from './NoticeSheet';
import { useOwnRights } from './useOwnRights';

/** The teacher has turned the learner's camera off. */
export const CameraDisabledModal = () => (
  <NoticeSheet
    isDue={!useOwnRights().isCameraAllowed}
    icon="tavoSorry"
    title="room.camera.disabled_by_mod.title"
    text="room.camera.disabled_by_mod.subtitle"
  />
);
