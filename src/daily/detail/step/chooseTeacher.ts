import { $router } from '@/shell/router';

import type { Step } from './stepToConfirm';

/** Leads from a topic of a course to the choice of a teacher. What is still to come can only be booked. */
export const chooseTeacher = ({ topic, type, currentRoadmap }: Step): void =>
  $router.push('SelectMod', {
    topicId: topic.topic_id || topic.id || '',
    hashtagID: currentRoadmap.hashtag_id,
    topicHashtagID: topic.topic_hashtag_id,
    fromRoadmap: currentRoadmap,
    isTomorrow: type === 'next' || undefined,
  });
