import { createContext, useContext } from 'react';

import type { UIBlock } from '@/core/model/topicRecords';

export interface Daily {
  /** What the service composes the Topics tab of, in its order. */
  dailyUIBlock: readonly UIBlock[];
  /** The tab is locked until the learner has reached a level. */
  isBlockAccess: boolean;
  /** A load that the learner sees is under way. */
  isFetching: boolean;
  /** A silent load shows no placeholders. */
  onRefreshUIBlock: (isSilent: boolean) => Promise<void>;
}

export const DailyContext = createContext<Daily>({
  dailyUIBlock: [],
  isBlockAccess: false,
  isFetching: false,
  onRefreshUIBlock: async () => undefined,
});

export const useDaily = (): Daily => useContext(DailyContext);
