export { createPlayer } from './createPlayer';
export type { LocalSoundKey } from './soundFiles';
export { Speaker } from './Speaker';
export { SpeakerButton } from './SpeakerButton';
export { useLocalSound } from './useLocalSound';
