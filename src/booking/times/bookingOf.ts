import type { Booking } from '@/core/api/topicRegistration';
import type { Id } from '@/core/model/Id';
import type { ModeratorSummary } from '@/core/model/moderatorRecords';

/** What is booked: a topic, or an entry of the schedule, with a teacher. */
export interface BookableLesson {
  mod: Pick<ModeratorSummary, 'id' | 'name'>;
  scheduleId?: Id;
  hashtagID?: Id;
  /** Stands in for a missing `hashtagID`. */
  topicHashtagID?: Id;
  topicID?: Id;
  roadmapID?: Id;
}

/** The request that books a lesson at a time, in milliseconds. */
export const bookingOf = (
  { mod, scheduleId, hashtagID, topicHashtagID, topicID, roadmapID }: BookableLesson,
  start_time: number,
): Booking => ({
  moderator_id: mod.id,
  roadmap_id: roadmapID,
  // An entry of the schedule has its topic.
  topic_id: scheduleId ? undefined : topicID,
  schedule_id: scheduleId,
  hash_tag_id: hashtagID ?? topicHashtagID,
  start_time,
});
