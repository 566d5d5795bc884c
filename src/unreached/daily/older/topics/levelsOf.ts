import type { ScheduledTopic } from '@/core/model/topicRecords';

/** The levels of these topics, lowest first. */
export const levelsOf = (topics: readonly ScheduledTopic[]): number[] =>
  [...new Set(topics.map(({ level }) => level))].toSorted((one, other) => one - other);
