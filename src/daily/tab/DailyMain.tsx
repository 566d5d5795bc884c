import { useMemo, useState } from 'react';

import { useTopicSchedule } from '@/booking';
import { api } from '@/core/api';
import { useStateOf } from '@/core/State';

import { DailyFeed } from './DailyFeed';
import { DailyScreen } from './DailyScreen';
import { DailyContext } from './useDaily';
import { useDailyLoads } from './useDailyLoads';
import { DailySpecificHashtagContext } from './useDailySpecificHashtag';

/** The Topics tab: a list that the service composes for the learner. */
export default function DailyMain() {
  const { sync } = useTopicSchedule();
  const [feed] = useState(() => new DailyFeed(api.common, sync));
  const state = useStateOf(feed.state);
  const daily = useMemo(() => ({ ...state, onRefreshUIBlock: feed.load }), [state, feed]);
  useDailyLoads(feed, sync);
  return (
    <DailySpecificHashtagContext value={useStateOf(feed.hashtags)}>
      <DailyContext value={daily}>
        <DailyScreen feed={feed} />
      </DailyContext>
    </DailySpecificHashtagContext>
  );
}
