import type { LearningObjective } from '@/core/model/roadmapRecords';

export interface Session {
  /** Position of its topic in the course, from 0. */
  index: number;
  objectives: LearningObjective[];
}

/** What each lesson teaches, in the order in which the lessons are first named. */
export function sessionsOf(objectives: readonly LearningObjective[]): Session[] {
  const sessions = new Map<number, Session>();
  for (const objective of objectives) {
    const { topic_index: index } = objective;
    const session = sessions.get(index) ?? { index, objectives: [] };
    sessions.set(index, session);
    session.objectives.push(objective);
  }
  return [...sessions.values()];
}
