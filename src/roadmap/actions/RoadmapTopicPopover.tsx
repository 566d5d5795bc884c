import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { TopicRow } from '../detail/rowsOf';

interface RoadmapTopicPopoverProps {
  row: TopicRow;
  /** How far it stands off the card. A negative one lays it over the card's edge. */
  offset: number;
  children: ReactNode;
}

/** Under construction. */
export const RoadmapTopicPopover = ({ children }: RoadmapTopicPopoverProps) => <View>{children}</View>;
