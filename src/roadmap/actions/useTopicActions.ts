import type { RoadmapInfo } from '@/core/model/roadmapRecords';
import { useTask } from '@/core/useTask';
import { selectModParams, useListenRoomModal } from '@/daily';
import { quizOffer, usePopup } from '@/realtime';
import { $router, UIManager } from '@/shell/router';

import type { TopicRow } from '../detail/rowsOf';
import { roadmaps } from '../main/useRoadmapMain';
import { useCourseSheets } from '../sheets/CourseSheets';
import type { TopicAction } from './actionButtons';
import { detailOf } from './detailOf';
import { wayOf } from './wayOf';

/** Runs an action of a topic. What it opens comes once the popover has gone that offered it. */
export function useTopicActions(row: TopicRow): (action: TopicAction) => void {
  const { confirm } = useCourseSheets();
  const { addPopup, showPopup } = usePopup();
  const { open: listen } = useListenRoomModal();
  const { topic_id: topicID, topic_hashtag_id: topicHashtagID, title } = row.topic;

  const chooseTeacher = (currentRoadmap: RoadmapInfo, isTomorrow?: true) => {
    const { hashtag_id: hashtagID } = currentRoadmap;
    const choice = { type: 'roadmap', topicID, hashtagID, topicHashtagID, currentRoadmap, isTomorrow } as const;
    $router.push('SelectMod', selectModParams(choice));
  };

  const { run } = useTask(async (action: TopicAction) => {
    const { currentRoadmap } = roadmaps.state.get();
    const way = wayOf(action, row);
    await UIManager.instance.waitForClean();
    if (!way || !currentRoadmap) return;
    if (typeof way === 'object') return confirm(row.topic, way.ask);
    switch (way) {
      case 'now':
        return chooseTeacher(currentRoadmap);
      case 'later':
        return chooseTeacher(currentRoadmap, true);
      case 'quiz':
        addPopup(quizOffer(row.topic));
        return showPopup();
      case 'detail':
        return $router.push('TopicDetailScreen', detailOf(row, currentRoadmap));
      case 'listen':
        return listen(topicID, title);
    }
  });
  return (action) => void run(action);
}
