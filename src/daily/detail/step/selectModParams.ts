import type { Id } from '@/core/model/Id';
import type { RoadmapInfo } from '@/core/model/roadmapRecords';
import { $router, type RootRoutes } from '@/shell/router';

/** A topic, and where it was found. */
interface TopicChoice {
  type: 'daily' | 'hashtag' | 'roadmap';
  topicID?: Id;
  scheduleID?: Id;
  hashtagID?: Id;
  /** The topic's entry in the hashtag. */
  topicHashtagID?: Id;
  currentRoadmap?: RoadmapInfo;
  /** The lesson is to be booked, not to begin now. */
  isTomorrow?: boolean;
}

/** What the choice of a teacher has to know of it. */
export function selectModParams(choice: TopicChoice): RootRoutes['SelectMod'] {
  const { topicID: topicId, scheduleID: scheduleId, hashtagID, topicHashtagID, currentRoadmap, isTomorrow } = choice;
  switch (choice.type) {
    case 'daily':
      return { topicId, scheduleId };
    case 'hashtag':
      return { topicId, hashtagID, topicHashtagID };
    case 'roadmap':
      return { topicId, hashtagID, topicHashtagID, fromRoadmap: currentRoadmap, isTomorrow };
  }
}

/** Leads from a topic to the choice of a teacher. */
export const useSelectModAction = (choice: TopicChoice) => () => $router.push('SelectMod', selectModParams(choice));
