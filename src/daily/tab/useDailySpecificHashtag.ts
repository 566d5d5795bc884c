import { createContext, useContext } from 'react';

import type { HashtagInfo } from '@/core/model/topicRecords';

/** The hashtags at the foot of the Topics tab: a row of topics for each, a few more whenever the learner gets there. */
export interface DailySpecificHashtags {
  specificHashtagsAll: readonly HashtagInfo[];
  /** Those that are on show. */
  specificHashtags: readonly HashtagInfo[];
}

export const DailySpecificHashtagContext = createContext<DailySpecificHashtags>({
  specificHashtagsAll: [],
  specificHashtags: [],
});

export const useDailySpecificHashtag = (): DailySpecificHashtags => useContext(DailySpecificHashtagContext);
