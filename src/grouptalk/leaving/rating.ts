import type { RoomFeedback } from '@/core/api/groupTalk';
import { FeedbackType } from '@/core/model/communityRoomEnums';
import type { FeedbackCriterion } from '@/core/model/socialRecords';

type Detail = RoomFeedback['rate_detail'][number];

/** With stars it answers the question that takes stars, without them the one that takes words. */
export function ratingOf(criteria: readonly FeedbackCriterion[], star: number, comment: string): Detail | undefined {
  const type = star > 0 ? FeedbackType.RATE_STAR : FeedbackType.RATE_TEXT;
  const criterion = criteria.find((known) => known.type === type);
  if (!criterion) return undefined;
  const { id, title } = criterion;
  return { criterion_id: id, star, type, text: comment || title, title };
}
