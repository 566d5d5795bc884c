export type { LocalSound } from './LocalSounds';
export type { LocalSoundKey } from './soundFiles';
export { SpeakerButton } from './SpeakerButton';
export { useLocalSound } from './useLocalSound';
