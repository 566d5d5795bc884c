import { useLevelName as useFullName } from '@/chat';

/** The first of several steps of a level has its plain name here: "Elementary" for "Elementary1". */
export const useLevelName = (level?: number): string => useFullName(level).replace(/1$/, '');
