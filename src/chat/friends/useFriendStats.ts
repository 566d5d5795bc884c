import { useCallback, useEffect, useState } from 'react';

import { EFriendStatus } from '@/core/model/enums';
import type { FriendStats } from '@/core/model/socialRecords';
import { useFetchFriendStats } from '@/core/queries/detailQueries';
import { useFriendStatsById } from '@/core/store/accessors';

import { followService } from './friendship';
import { useNews } from './useNews';

interface UseFriendStats {
  /** How many friends the other learner has. */
  count?: number;
  /** False while the service is still to tell how the two stand. */
  isKnown: boolean;
  ask: () => void;
}

const isFriend = ({ status }: FriendStats): boolean => status === EFriendStatus.FRIEND;

/** What the learner has done since the service told counts, too. */
const friendsNow = (told: FriendStats, now = told): number =>
  told.friend_count + Number(isFriend(now)) - Number(isFriend(told));

/** Asks anew whenever a profile is opened, and when there is news: the other learner may have answered. */
export function useFriendStats(id: number): UseFriendStats {
  const { data, isFetching, refetch } = useFetchFriendStats(id);
  const friendship = useFriendStatsById(id);
  const [isAsked, setAsked] = useState(false);
  const ask = useCallback(() => {
    setAsked(true);
    void followService(id, async () => {
      const answer = await refetch();
      return answer.isSuccess ? answer.data.data : undefined;
    });
  }, [id, refetch]);
  useEffect(ask, [ask]);
  useNews(ask);
  // Without a network nothing is fetched, and the question stays open.
  const isKnown = friendship !== undefined || (isAsked && !isFetching);
  return { count: data?.data && friendsNow(data.data, friendship), isKnown, ask };
}
