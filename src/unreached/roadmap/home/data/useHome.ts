import { api } from '@/core/api';
import { SourceUIBlock } from '@/core/model/enums';
import type { RoadmapCourse } from '@/core/model/roadmapRecords';
import { Pages } from '@/core/paging/Pages';
import { renewQueries } from '@/core/queries/renewQueries';
import { useCached } from '@/core/queries/useCached';
import { session } from '@/core/session/session';
import { topicSchedule } from '@/realtime';

import { useLevels } from '../../levels/useLevels';
import { HOME, homeQuery } from './homeQuery';

const hashtags = new Pages(api.common.getHashtag);
session.onEnd(hashtags.clear);

export const home = {
  hashtags,
  /** Everything anew. Whoever looks through the hashtags stays at the same one. */
  refresh(): void {
    void topicSchedule.sync();
    void hashtags.reload();
    void renewQueries(HOME);
  },
};

const OWN_COURSE = homeQuery('own course', () => api.common.getUiBlock(SourceUIBlock.ROADMAP_DETAIL));
const DAILY_BLOCKS = homeQuery('daily blocks', () => api.common.getUiBlock(SourceUIBlock.PREMIUM));
const TODAY = homeQuery('today', api.topics.getTopicToday);
const TOMORROW = homeQuery('tomorrow', api.topics.getTopicTomorrow);

const isCambridge = ({ type }: RoadmapCourse) => type === 2;

/** What the home shows. Whatever is missing has not come yet. */
export function useHome() {
  const { levels, error } = useLevels();
  const own = useCached(OWN_COURSE);
  const daily = useCached(DAILY_BLOCKS);
  const today = useCached(TODAY);
  const tomorrow = useCached(TOMORROW);
  const config = own.data?.data.find(({ type }) => type === 'roadmap_detail')?.road_map_detail_config;
  const level = config?.user_level ?? 0;
  const courses = useCached({
    ...homeQuery(`courses of ${level}`, () => api.roadmap.getListRoadmapOfALevel(level)),
    enabled: level !== 0,
    placeholderData: (before) => before,
  });
  return {
    levels,
    /** For lessons with a teacher, at the learner's level. */
    topicTodays: today.data && (today.data.data?.same_level ?? []),
    topicTomorrow: tomorrow.data?.data,
    uiBlockDaily: daily.data?.data,
    /** The learner's own course; null for whoever has none. */
    roadmapDetailConfig: own.data && (config ?? null),
    /** That of the learner's level, if it has one. */
    cambridge: courses.data?.data.find(isCambridge),
    /** Why something is missing. */
    errors: {
      levels: error,
      own: own.data ? null : own.error,
      topics: [daily, today, tomorrow].find(({ isLoadingError }) => isLoadingError)?.error,
    },
  };
}
