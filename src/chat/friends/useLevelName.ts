import { useAppLevel } from '@/core/store/accessors';

/** Learners who are not placed yet have a level without a name. */
export function useLevelName(level?: number): string {
  const name = useAppLevel(level)?.name ?? '';
  return name === 'N/A' ? 'Beginner' : name;
}
