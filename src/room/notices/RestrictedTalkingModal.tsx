import { NoticeSheet } from './NoticeSheet';
import { useOwnRights } from './useOwnRights';

/** The teacher has the learner hold the button to talk. */
export const RestrictedTalkingModal = () => (
  <NoticeSheet
    isDue={useOwnRights().isHoldToTalk}
    icon="holdToTalk"
    title="room.restricted_noise_title"
    text="room.restricted_noise_subtitle"
  />
);
