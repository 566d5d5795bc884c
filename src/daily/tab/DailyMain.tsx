import { useStateOf } from '@/core/State';

import { DailyScreen } from './DailyScreen';
import { DailyContext } from './useDaily';
import { useDailyFeed } from './useDailyFeed';
import { DailySpecificHashtagContext } from './useDailySpecificHashtag';

/** The Topics tab: a list that the service composes for the learner. */
export default function DailyMain() {
  const { feed, daily } = useDailyFeed(true);
  return (
    <DailySpecificHashtagContext value={useStateOf(feed.hashtags)}>
      <DailyContext value={daily}>
        <DailyScreen feed={feed} />
      </DailyContext>
    </DailySpecificHashtagContext>
  );
}
