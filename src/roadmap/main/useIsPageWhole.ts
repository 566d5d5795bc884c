import { useStateOf } from '@/core/State';
import { topicSchedule, useTopicSchedule } from '@/realtime';
import { useIsWhole } from '@/ui';

import { useRoadmapMain, useRoadmapProblems } from './useRoadmapMain';

const WAITS_FOR_MS = 1000;

/**
 * Whether a page of courses may stand there: its own answer is in, and it has turned out if booked lessons stand above
 * it. They would move all of it.
 */
export function useIsPageWhole(isAnswered: boolean): boolean {
  const areBlocksIn = useRoadmapMain().dailyBlocks.length > 0;
  const { course: problem } = useRoadmapProblems();
  const hasBookings = useTopicSchedule().length > 0;
  const areBookingsIn = useStateOf(topicSchedule.isAnswered);
  // The blocks say whether bookings have a place there.
  const isHeadKnown = areBookingsIn && (!hasBookings || areBlocksIn || problem !== undefined);
  return useIsWhole({
    areIn: isAnswered && isHeadKnown,
    areMissing: !isAnswered && !areBlocksIn,
    atMost: WAITS_FOR_MS,
  });
}
