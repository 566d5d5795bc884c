import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import type { UserTempLevel } from '@/core/model/enums';
import { useCached } from '@/core/queries/useCached';

const FRESH_FOR_MS = 60_000;

const fetchPreferenceHashtags = (level?: UserTempLevel) => api.user.fetchPreferenceHashtags(level).then(expectSuccess);

/** The goals that are offered to a learner of this level. Without a level nothing is asked. */
export const useFetchPreferenceHashtags = (level?: UserTempLevel) =>
  useCached({
    queryKey: ['Fetch_Preference_Hashtags', level],
    queryFn: () => fetchPreferenceHashtags(level),
    enabled: Boolean(level),
    staleTime: FRESH_FOR_MS,
  });
