import { api } from '@/core/api';
import { session } from '@/core/session/session';
import { useStateOf } from '@/core/State';
import { topicSchedule } from '@/realtime';

import { DailyFeed } from './DailyFeed';

/** The learner's own. `useFeedLoads` keeps it up to date for the tab that shows it. */
export const feed = new DailyFeed(api.common, topicSchedule.sync);
session.onEnd(feed.clear);

export const useDaily = () => useStateOf(feed.state);

export const useDailySpecificHashtag = () => useStateOf(feed.hashtags);
