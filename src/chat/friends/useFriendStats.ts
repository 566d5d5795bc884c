import { useEffect, useState } from 'react';

import { useFetchFriendStats } from '@/core/queries/detailQueries';
import { useFriendStatsById } from '@/core/store/accessors';

import { followService } from './friendship';

interface UseFriendStats {
  /** How many friends the other learner has. */
  count?: number;
  /** False while the service is still to tell how the two stand. */
  isKnown: boolean;
}

/** Asks anew whenever a profile is opened: the other learner may have answered meanwhile. */
export function useFriendStats(id: number): UseFriendStats {
  const { data, isFetching, refetch } = useFetchFriendStats(id);
  const friendship = useFriendStatsById(id);
  const [isAsked, setAsked] = useState(false);
  useEffect(() => {
    setAsked(true);
    void followService(id, async () => {
      const answer = await refetch();
      return answer.isSuccess ? answer.data.data : undefined;
    });
  }, [id, refetch]);
  // Without a network nothing is fetched, and the question stays open.
  return { count: data?.data?.friend_count, isKnown: friendship !== undefined || (isAsked && !isFetching) };
}
