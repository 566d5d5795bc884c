import { inRows } from '@/core/inRows';
import type { ScheduledTopic, UIBlock } from '@/core/model/topicRecords';
import { rowsOf as rowsOfBlocks } from '@/daily/tab/rowsOf';

import type { DailyTopics } from './topics/useDailyTopic';

export type TopicCategory = 'today' | 'tomorrow' | 'diffLevel' | 'testLevel';

/** A block, or topics side by side. */
export interface DailyRow {
  key: string;
  type: string;
  block?: UIBlock;
  topics?: readonly ScheduledTopic[];
  category?: TopicCategory;
}

interface Choice {
  /** Of other levels a few are enough. */
  others: readonly ScheduledTopic[];
  /** Whoever has no level yet looks at one after the other. */
  level?: number;
  columns: number;
}

/** Below the title of each kind of topics stand the topics. A title without any is left out. */
export function rowsOf(
  blocks: readonly UIBlock[],
  { today, tomorrow, diffLevel }: DailyTopics,
  { others, level, columns }: Choice,
): DailyRow[] {
  const ofLevel = (topics: readonly ScheduledTopic[]) => topics.filter((topic) => topic.level === level);
  return rowsOfBlocks(blocks).flatMap((place, index): DailyRow[] => {
    const row = { ...place, block: blocks[index] };
    const titled = (title: DailyRow, category: TopicCategory, topics: readonly ScheduledTopic[]): DailyRow[] =>
      topics.length > 0 ? [title, ...cardsOf(`${place.key} ${category}`, category, topics, columns)] : [];
    switch (row.type) {
      case 'topic_talking_mod_with_one_user':
        return titled(row, 'today', today);
      case 'topic_up_coming':
        return titled(row, 'tomorrow', tomorrow);
      case 'topic_diff_level':
        return [...titled(row, 'diffLevel', others), { key: 'see_all', type: 'see_all' }];
      case 'topic_test_level': {
        const next = { key: 'topic_up_coming_level', type: 'topic_up_coming_level' };
        return [
          row,
          ...cardsOf(place.key, 'testLevel', ofLevel(diffLevel), columns),
          ...titled(next, 'tomorrow', ofLevel(tomorrow)),
        ];
      }
      default:
        return [row];
    }
  });
}

export const cardsOf = (
  key: string,
  category: TopicCategory,
  topics: readonly ScheduledTopic[],
  columns: number,
): DailyRow[] =>
  inRows(topics, columns).map((row, index) => ({ key: `${key} ${index}`, type: 'topic', category, topics: row }));
