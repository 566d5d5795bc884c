import { createContext, type ReactNode, useContext } from 'react';

import type { TopicDetail } from '@/core/model/topicRecords';

export type TopicTab = 'outline' | 'vocab';

/** What the teacher points at; a new record each time. */
export interface SelectedGuide {
  id: string;
  selectionType: string;
  selectionId?: number;
}

interface RoomTopicInfo {
  topicDetail?: TopicDetail;
  selectedTab: TopicTab;
  setSelectedTab: (tab: TopicTab) => void;
  /** The lists that have something in them. */
  buttons: readonly TopicTab[];
  selectedGuide?: SelectedGuide;
}

const Context = createContext<RoomTopicInfo>({ selectedTab: 'outline', setSelectedTab: () => undefined, buttons: [] });

/** Under construction: the topic of the lesson, and where the teacher is in it. */
export const RTopicInfoProvider = ({ children }: { children: ReactNode }) => children;

export const useRoomTopicInfo = (): RoomTopicInfo => useContext(Context);
