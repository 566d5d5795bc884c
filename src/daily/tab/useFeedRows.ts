import { useEffect, useMemo, useState } from 'react';

import { useAreListsAnswered } from '@/core/queries/dailyQueries';
import { useStateOf } from '@/core/State';
import { topicSchedule } from '@/realtime';
import { useIsWhole } from '@/ui';
import { afterDrawing } from '@/ui/motion/afterDrawing';

import { blockOf } from './blockOf';
import { feed, useDaily } from './feed';
import { type DailyRow, rowsOf } from './rowsOf';

/** So many blocks fill any screen. */
const FIRST = 4;
const WAITS_FOR_MS = 1500;

/** Whether the first blocks have what they show: what comes to them later moves all that stands below. */
function useAreAnswersIn(rows: readonly DailyRow[]): boolean {
  const first = rows
    .map(({ type }) => type)
    .filter(blockOf)
    .slice(0, FIRST);
  const areListsIn = useAreListsAnswered(first);
  const areBookingsIn = useStateOf(topicSchedule.isAnswered);
  return areListsIn && (areBookingsIn || !first.includes('registered_topics'));
}

interface FeedRows {
  rows: readonly DailyRow[];
  /** Until then they are drawn unseen, so that their blocks ask for what they show. */
  areShown: boolean;
}

/** The list of the Topics tab, which stands there at once as a whole. */
export function useFeedRows(): FeedRows {
  const { dailyUIBlock } = useDaily();
  const gathered = useStateOf(feed.rows);
  const isGathered = gathered.length > 0;
  const rows = useMemo(() => (isGathered ? gathered : rowsOf(dailyUIBlock)), [isGathered, gathered, dailyUIBlock]);
  const areIn = useAreAnswersIn(rows) && isGathered;
  const isWhole = useIsWhole({ areIn, areMissing: rows.length === 0, atMost: WAITS_FOR_MS }) && isGathered;
  const [areShown, setShown] = useState(isWhole);
  // By then everything has the place that the last answer gave it.
  useEffect(() => (isWhole ? afterDrawing(() => setShown(true)) : setShown(false)), [isWhole]);
  return { rows, areShown };
}
