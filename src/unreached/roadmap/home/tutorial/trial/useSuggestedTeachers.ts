/*
 * Fetches the teachers suggested for the position named in a condition, and caches them by that
 * position.
 */
import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import type { ModeratorSuggestion } from '@/core/model/moderatorRecords';
import { useCached } from '@/core/queries/useCached';

import { positionOf } from './positionOf';

/** The service suggests no more than these. */
export const MOST_TEACHERS = 8;

/** Undefined while they are on their way. */
export function useSuggestedTeachers(condition: string): readonly ModeratorSuggestion[] | undefined {
  const position = positionOf(condition);
  // An empty position sends no request.
  const { data, isLoading } = useCached<ModeratorSuggestion[]>({
    queryKey: ['Home_Guide_Teachers', position],
    queryFn: async () => expectSuccess(await api.common.getSuggestMod(position, MOST_TEACHERS)).data,
    enabled: position !== '',
  });
  // With no data and nothing loading the result is [], which makes the intro view leave out the
  // grid.
  return data ?? (isLoading ? undefined : []);
}
