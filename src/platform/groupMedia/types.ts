import type { ComponentType } from 'react';

import type { MediaEngine, VideoLook, VideoViewProps } from '../media/types';

export interface GroupCredential {
  /** Where the room's voices meet. */
  url: string;
  /** Names the room and the member, as a JWT. */
  token: string;
}

/**
 * The voice and video of one group room at a time. In its events the learner is 0, everybody else their user id. Those
 * who are inside already are told while it joins, so whoever wants to know of them listens before. When it leaves, all of
 * them are told to be gone.
 */
export interface GroupMedia extends Pick<MediaEngine, 'on'> {
  /** Comes in with microphone and camera closed. False when it failed or was withdrawn. */
  join(credential: GroupCredential): Promise<boolean>;
  /** Also withdraws a join that is under way, and closes microphone and camera. */
  leave(): void;
  /** Settle with whether the device is open then. One that was switched off while it opened closes again. */
  enableMicrophone(enabled: boolean): Promise<boolean>;
  enableCamera(enabled: boolean): Promise<boolean>;
}

/** Everybody is seen whole, and as in a mirror. */
export const GROUP_LOOK: VideoLook = { objectFit: 'contain', isMirrored: () => true };

/** Fills its parent with a member's picture. */
export type GroupVideo = ComponentType<VideoViewProps>;
