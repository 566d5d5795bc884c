import type { LearningObjective } from '@/core/model/roadmapRecords';

/** What each lesson teaches, in the order in which the lessons are first named. */
export function sessionsOf(objectives: readonly LearningObjective[]): LearningObjective[][] {
  const sessions = new Map<number, LearningObjective[]>();
  for (const objective of objectives) {
    const session = sessions.get(objective.topic_index) ?? [];
    sessions.set(objective.topic_index, session);
    session.push(objective);
  }
  return [...sessions.values()];
}
