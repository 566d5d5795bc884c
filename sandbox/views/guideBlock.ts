import type { UIBlock } from '../../src/core/model/records.ts';
import { guideBooking, guideStatus, GuideStatus, nextTopic } from '../world/guide.ts';
import type { Learner } from '../world/learner.ts';
import { registeredTopics } from './bookingViews.ts';
import { picture, scheduledTopic } from './topicViews.ts';

/** The guide that offers a free trial lesson. */
export function guideBlock(learner: Learner): UIBlock {
  const booking = guideBooking(learner);
  const status = guideStatus(learner);
  const topic = status === GuideStatus.MAY_START ? nextTopic(learner) : undefined;
  return {
    type: 'tutorial',
    tutorial_config: {
      condition: 'position=home',
      registration_status: status,
      topic_title: topic?.title ?? '',
      topic_image: topic ? picture('topics', topic.id) : '',
      ...(topic && { topic_id: topic.id, schedule_id: scheduledTopic(learner, topic, false).schedule_id }),
      ...(booking && {
        topic_registration: registeredTopics(learner).find(({ schedule_id }) => schedule_id === booking.id),
      }),
    },
  };
}
