import type { ComponentType } from 'react';

export interface ChannelCredential {
  token: string;
  channel: string;
  /** The learner's user id. */
  uid: number;
  /** False listens only. */
  speaks: boolean;
}

/** Result codes of the engine; every one below 0 is a failure. */
export const ENGINE_RESULT = { OK: 0, FAILED: -1, NOT_INITIALIZED: -7, ALREADY_JOINED: -17 } as const;

export const REMOTE_VIDEO_STATE = { STOPPED: 0, STARTING: 1, DECODING: 2, FROZEN: 3, FAILED: 4 } as const;
export const VIDEO_PUBLISH_STATE = { IDLE: 0, NO_PUBLISHED: 1, PUBLISHING: 2, PUBLISHED: 3 } as const;

/** `uid` 0 is the learner. */
export interface MediaEvents {
  onRemoteVideoStateChanged: { uid: number; state: number };
  onVideoPublishStateChanged: { state: number };
  /** Five times a second; volumes from 0 to 255. */
  onAudioVolumeIndication: { speakers: { uid: number; volume: number }[] };
  /** Of the learner only in browsers and group rooms. */
  onUserMuteAudio: { uid: number; muted: boolean };
  /** Has left the channel, or lost it for good. */
  onUserOffline: { uid: number };
  /** 0 unknown, 1 excellent, 2 good, 3 poor, 4 bad, 5 very bad, 6 down. */
  onNetworkQuality: { uid: number; txQuality: number; rxQuality: number };
  /** A group room's service is lost while the talk goes on, or it is back. */
  onInterruption: { isOver: boolean };
  /** The learner is out of the channel: it is over, or the same learner has joined it on another device. */
  onConnectionFailed: { isElsewhere: boolean };
}

/** One voice and video channel at a time, through the vendor's cloud or from one member to the other. */
export interface MediaEngine {
  initialize(appId: string): number;
  /** Opens the microphone for a join that is about to come, where opening takes time. `leaveChannel` closes it again. */
  prepareAudio(): void;
  /** Settles with a result code. The engine comes back by itself after a cut of the network. */
  joinChannel(credential: ChannelCredential): Promise<number>;
  /** Also withdraws a join that is under way, and closes microphone and camera. */
  leaveChannel(): void;
  /** Lets pictures come and go. The camera stays closed until `enableLocalVideo`. */
  enableVideo(): void;
  disableVideo(): void;
  /** Opens the microphone and plays what the others say through the loudspeaker. Settles with a result code. */
  enableAudio(): Promise<number>;
  enableLocalAudio(enabled: boolean): void;
  /** Starts and stops the camera. */
  enableLocalVideo(enabled: boolean): void;
  /** Stops and resumes sending the camera's picture. */
  muteLocalVideoStream(muted: boolean): void;
  /** Returns the removal. */
  on<Name extends keyof MediaEvents>(event: Name, listener: (event: MediaEvents[Name]) => void): () => void;
}

export interface VideoViewProps {
  /** Whose picture; 0 is the learner's own camera. */
  uid: number;
  accessibilityLabel?: string;
}

export interface VideoLook {
  /** `cover` fills the frame, `contain` shows the whole picture. */
  objectFit: 'cover' | 'contain';
  isMirrored: (uid: number) => boolean;
}

/** In a lesson people know themselves from the mirror. */
export const LESSON_LOOK: VideoLook = { objectFit: 'cover', isMirrored: (uid) => uid === 0 };

/** Fills its parent with a member's picture. */
export type VideoView = ComponentType<VideoViewProps>;
