import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScheduledTopic } from '@/core/model/topicRecords';
import { useFetchTopicLastest } from '@/core/queries/dailyQueries';
import { LongList } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { DAILY_SCREEN_GAP } from '@/ui/layout/useMaxDimensions';
import { useScreenSize } from '@/ui/layout/useScreenSize';

import { useDaily } from '../useDaily';
import { DailyLastestTopicItem } from './DailyLastestTopicItem';
import { LoadingDailyLastestTopicList } from './LoadingDailyLastestTopicList';
import { RowTitle } from './RowTitle';
import { useTabReload } from './useTabReload';

const GAP = 16;

const keyOf = ({ id }: ScheduledTopic) => String(id);

/** Today's topics at the learner's level. A phone shows one at a time, and the edge of the next. */
export function DailyListLastestTopic() {
  const { isFetching } = useDaily();
  const { data, refetch } = useFetchTopicLastest();
  const { width: screenWidth } = useScreenSize();
  useTabReload(() => refetch({ cancelRefetch: false }));

  const width = isTablet ? screenWidth / 3.7 : screenWidth - 48;
  const card = useCallback(
    ({ item }: { item: ScheduledTopic }) => (
      <View style={styles.cell}>
        <DailyLastestTopicItem item={item} width={width} />
      </View>
    ),
    [width],
  );
  const topics = data?.data?.same_level ?? [];
  if (topics.length === 0) return null;
  return (
    <View style={styles.block}>
      <RowTitle tx="daily.lastest_topic" />
      {isFetching ? (
        <LoadingDailyLastestTopicList itemWidth={width} />
      ) : (
        <LongList
          horizontal
          data={topics}
          keyExtractor={keyOf}
          renderItem={card}
          snapToInterval={isTablet ? undefined : GAP + width}
          contentContainerStyle={styles.row}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, marginBottom: DAILY_SCREEN_GAP },
  row: { paddingEnd: GAP },
  cell: { paddingStart: GAP },
});
