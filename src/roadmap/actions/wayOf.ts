import type { RoadmapTopicStatus, TopicRow } from '../detail/rowsOf';
import type { TopicAction } from './actionButtons';

/** `now` and `later` lead to the choice of a teacher. */
type Way = 'now' | 'later' | 'quiz' | 'detail' | 'listen' | { ask: RoadmapTopicStatus };

type Place = Pick<TopicRow, 'status'> & { topic: Pick<TopicRow['topic'], 'topic_schedule_registrations'> };

/** A booked lesson is taken early only where the learner has come to it, and booked once more only ahead of there. */
export function wayOf(action: TopicAction, { status, topic }: Place): Way | undefined {
  const isBooked = topic.topic_schedule_registrations.length > 0;
  switch (action) {
    case 'join_talk_now':
      if (!isBooked) return 'now';
      return status === 'current' ? { ask: status } : undefined;
    case 'register':
      if (!isBooked) return 'later';
      return status === 'next' ? { ask: status } : undefined;
    case 'replay':
      return { ask: 'done' };
    case 'do_quiz':
    case 'do_quiz_again':
      return 'quiz';
    case 'view_detail':
      return 'detail';
    case 'join_listen':
      return 'listen';
  }
}
