import { State } from '@/core/State';

/** The one video that plays: another one takes its place, and whoever hides it ends it. */
export const playingVideo = new State<string | undefined>(undefined);
