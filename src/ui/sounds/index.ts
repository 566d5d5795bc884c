export type { LocalSound } from './LocalSounds';
export type { LocalSoundKey } from './soundFiles';
export { useLocalSound } from './useLocalSound';
