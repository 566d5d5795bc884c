import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import type { Id } from '@/core/model/Id';
import { useCached } from '@/core/queries/useCached';

const FRESH_FOR_MS = 60_000;

/** Who can give a first lesson on a topic. */
export const useFetchAvailableModerators = (topicId: Id, isTomorrow: boolean) =>
  useCached({
    queryKey: ['Fetch_Available_Moderators', topicId, isTomorrow],
    queryFn: () => api.topics.getAvailableMods(topicId, isTomorrow).then(expectSuccess),
    staleTime: FRESH_FOR_MS,
  });
