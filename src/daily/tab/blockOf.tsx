import type { ReactElement } from 'react';

import { DailyTopicRegisteredView } from '@/booking';

import { DailyListHashTag } from './hashtags/DailyListHashTag';
import { DailyBannerCarousel } from './offers/DailyBannerCarousel';
import { DaiLyVoucherView } from './offers/DaiLyVoucherView';
import { DailyProgress } from './progress/DailyProgress';
import { DailyHotTopicList } from './rows/DailyHotTopicList';
import { DailyListLastestTopic } from './rows/DailyListLastestTopic';
import { DailyNotDoneQuizTopicList, DailySuggestTopicList } from './rows/DailyListTopic';
import { DailyListSuggestMod } from './teachers/DailyListSuggestMod';

/**
 * By the service's names. Each block fetches or reads by itself what it shows, and leaves the tab's gap below. They are
 * made once, so that a list that moves draws none of them anew.
 */
const BLOCKS: Record<string, ReactElement> = {
  progress: <DailyProgress />,
  voucher: <DaiLyVoucherView />,
  registered_topics: <DailyTopicRegisteredView />,
  banner: <DailyBannerCarousel />,
  topic_talking_mod_with_one_user: <DailyListLastestTopic />,
  topic_not_done_quiz: <DailyNotDoneQuizTopicList />,
  hot_topics: <DailyHotTopicList />,
  moderator_suggestion: <DailyListSuggestMod />,
  hash_tag: <DailyListHashTag />,
  topic_suggest: <DailySuggestTopicList />,
};

/** Blocks of other types have no look of their own. */
export const blockOf = (type: string): ReactElement | null => BLOCKS[type] ?? null;
