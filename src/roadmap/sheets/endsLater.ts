import type { RoadmapTopic } from '@/core/model/roadmapRecords';

import type { TopicRow } from '../detail/rowsOf';

const bookingsOf = (topic?: RoadmapTopic): number => topic?.topic_schedule_registrations.length ?? 0;

/** The next lesson builds on this one: without the only booking of a topic not studied yet, it and all later ones fall. */
export const endsLater = ({ status, index, topic }: TopicRow, topics: readonly RoadmapTopic[] = []): boolean =>
  status !== 'done' && bookingsOf(topic) === 1 && bookingsOf(topics[index + 1]) > 0;
