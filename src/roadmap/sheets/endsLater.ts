import type { RoadmapTopic } from '@/core/model/roadmapRecords';

import type { TopicRow } from '../detail/rowsOf';

const bookingsOf = ({ topic_schedule_registrations: lessons }: RoadmapTopic): number => lessons.length;

/** Lessons are taken in order: without the only one of a topic still to be studied, none booked after it can be. */
export const endsLater = ({ status, index, topic }: TopicRow, topics: readonly RoadmapTopic[] = []): boolean =>
  status !== 'done' && bookingsOf(topic) === 1 && topics.slice(index + 1).some(bookingsOf);
