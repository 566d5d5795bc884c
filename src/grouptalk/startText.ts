import { getDayEstimate } from '@/core/dates/getDayEstimate';
import type { GroupRoom } from '@/core/model/communityRoom';

/** When a room starts or has started; "" if it has no time. */
export function startText({ startAt, scheduleAt }: Pick<GroupRoom, 'startAt' | 'scheduleAt'>): string {
  const time = startAt ?? scheduleAt;
  return time ? getDayEstimate(time * 1000) : '';
}
