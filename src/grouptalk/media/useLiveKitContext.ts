import { useStateOf } from '@/core/State';

import { voice } from '../services';

const { onJoin, onLeave, toggleAudio, toggleVideo } = voice;

/** The voice and video of the group room that the learner is in. */
export const useLiveKitContext = () => ({
  isJoined: useStateOf(voice.isJoined),
  isJoining: useStateOf(voice.isJoining),
  isLost: useStateOf(voice.isLost),
  isMuted: useStateOf(voice.isMuted),
  isHideVideo: useStateOf(voice.isHideVideo),
  onJoin,
  onLeave,
  toggleAudio,
  toggleVideo,
});
