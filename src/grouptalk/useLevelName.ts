import { useAppLevel } from '@/core/store/accessors';

/** The first of several steps of a level has its plain name here: "Elementary" for "Elementary1". */
export const useLevelName = (level?: number): string => useAppLevel(level)?.name.replace(/1$/, '') ?? '';
