import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TopicItem } from '@/core/model/topicRecords';
import { LongList } from '@/ui';
import { DAILY_SCREEN_GAP } from '@/ui/layout/useMaxDimensions';

import { DailyTopicItem } from './DailyTopicItem';
import { RowTitle } from './RowTitle';
import { useDailyTopicItemSize } from './useDailyTopicItemSize';

interface TopicRowProps {
  topics: readonly TopicItem[];
  title: Parameters<typeof RowTitle>[0];
  showNumber?: boolean;
  showQuiz?: boolean;
}

const keyOf = ({ topic_id, id }: TopicItem) => `${topic_id}_${id}`;

/** Topics side by side under a title. Without topics there is nothing. */
export function TopicRow({ topics, title, showNumber, showQuiz }: TopicRowProps) {
  const { width, height } = useDailyTopicItemSize();
  const card = useCallback(
    ({ item, index }: { item: TopicItem; index: number }) => (
      <View style={[styles.cell, { width, minHeight: height }]}>
        <DailyTopicItem item={item} index={index} showNumber={showNumber} showQuiz={showQuiz} />
      </View>
    ),
    [width, height, showNumber, showQuiz],
  );
  if (topics.length === 0) return null;
  return (
    <View style={styles.block}>
      <RowTitle {...title} />
      <LongList horizontal data={topics} keyExtractor={keyOf} renderItem={card} contentContainerStyle={styles.row} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8, marginBottom: DAILY_SCREEN_GAP - 4 },
  // Else the list would cut off edges, and the frame around the card that has the focus.
  row: { paddingVertical: 4, paddingStart: 16, paddingEnd: 4 },
  cell: { marginEnd: 12 },
});
