import { memo } from 'react';

import { I18Text } from '@/ui';

import { RoadmapTopicPopover } from '../actions/RoadmapTopicPopover';
import type { TopicRow } from '../detail/rowsOf';

/** Under construction. */
export const TopicCard = memo(({ row }: { row: TopicRow }) => (
  <RoadmapTopicPopover row={row}>
    <I18Text text={row.topic.title} />
  </RoadmapTopicPopover>
));
