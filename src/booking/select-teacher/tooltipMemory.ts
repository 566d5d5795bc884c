import { loadString, saveString, StorageKey } from '@/platform/storage';

const { IS_SHOWED_TOLLTIP_BY_USER_ID } = StorageKey;

/** The device remembers the last learner who has read what "Start Now" does. */
export const tooltipMemory = {
  knows: (learnerId: number): boolean => loadString(IS_SHOWED_TOLLTIP_BY_USER_ID) === String(learnerId),
  keep: (learnerId: number): void => saveString(IS_SHOWED_TOLLTIP_BY_USER_ID, String(learnerId)),
};
