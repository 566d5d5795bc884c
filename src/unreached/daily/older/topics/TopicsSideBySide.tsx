/*
 * Draws one row of topics in a grid of NUM_OF_COLS columns, passing the row's category on to each
 * topic.
 */
import { NUM_OF_COLS } from '@/ui/layout/deviceLayout';
import { GridRow } from '@/ui/list/GridRow';

import type { DailyRow } from '../rowsOf';
import { DailyTopicView } from './DailyTopicView';

export const TopicsSideBySide = ({ topics = [], category }: Pick<DailyRow, 'topics' | 'category'>) => (
  <GridRow items={topics} columns={NUM_OF_COLS}>
    {(topic) => <DailyTopicView topic={topic} category={category} />}
  </GridRow>
);
