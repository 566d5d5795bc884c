import type { Id } from '@/core/model/Id';
import type { UseRoom } from '@/realtime';
import type { ModalRoutes } from '@/shell/router';

/** The lesson for which a teacher is sought. */
export interface Lesson {
  topicId: Id;
  isTomorrow: boolean;
  timeShiftId?: Id;
  scheduleId?: Id;
  roadmapId?: Id;
  hashtagId?: Id;
  topicHashtagId?: Id;
  /** The plan of a first lesson that is being chosen anew. */
  trialPlanId?: Id;
}

export const lessonOf = (params: NonNullable<ModalRoutes['SelectMod']>): Lesson => ({
  topicId: params.topicId ?? params.topic?.topic_id ?? params.topic?.id ?? '',
  isTomorrow: params.isTomorrow ?? false,
  timeShiftId: params.topic?.time_shift_id,
  scheduleId: params.scheduleId,
  roadmapId: params.fromRoadmap?.roadmap_id,
  hashtagId: params.hashtagID,
  topicHashtagId: params.topicHashtagID ?? params.hashtagID,
  trialPlanId: params.isTrialLesson ? params.userPlanId : undefined,
});

/** A lesson of the daily schedule is asked for by its entry there, any other one by the topic's entry in a hashtag. */
export function roomRequest(lesson: Lesson, moderator_id: number): Parameters<UseRoom['onRequestJoin']> {
  const { scheduleId, roadmapId, topicHashtagId } = lesson;
  if (scheduleId) return [{ moderator_id, role: 'user', schedule_id: scheduleId }];
  const fields = { moderator_id, role: 'user', roadmap_id: roadmapId, topic_hash_tag_id: topicHashtagId } as const;
  return [fields, topicHashtagId || undefined];
}
