import { StyleSheet, View } from 'react-native';

import type { Hashtag } from '@/core/model/topicRecords';
import { ChasingDots, LongList, PillButton } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { DAILY_SCREEN_GAP } from '@/ui/layout/useMaxDimensions';
import { COLOR } from '@/ui/theme';

import { RowTitle } from '../rows/RowTitle';
import { HashtagTile } from './HashtagTile';
import { useDailyHashtags } from './useDailyHashtags';

const keyOf = ({ id }: Hashtag) => String(id);

const Skeleton = () => (
  <View style={styles.coming}>
    {[0, 1, 2, 3, 4, 5, 6].map((place) => (
      <View key={place} style={styles.column}>
        <HashtagTile />
        <HashtagTile />
      </View>
    ))}
  </View>
);

/** All that one can talk about, in two rows that go on and on. */
export function DailyListHashTag() {
  const { row1, row2, isLoading, isLoadingMore, hasFailed, getListHashtagLoadmore } = useDailyHashtags();
  const column = ({ item, index }: { item: Hashtag; index: number }) => (
    <View style={styles.column}>
      <HashtagTile hashtag={item} />
      {row2[index] && <HashtagTile hashtag={row2[index]} />}
    </View>
  );
  return (
    <View style={styles.band}>
      <RowTitle tx="common.hashtags" />
      <LongList
        horizontal
        data={row1}
        keyExtractor={keyOf}
        renderItem={column}
        onEndReached={getListHashtagLoadmore}
        ListEmptyComponent={isLoading ? Skeleton : undefined}
        ListFooterComponent={
          <View style={styles.end}>
            {isLoadingMore && <ChasingDots color={COLOR.gray[400]} />}
            {hasFailed && <PillButton tx="vocabulary.action_retry" onPress={getListHashtagLoadmore} />}
          </View>
        }
        contentContainerStyle={styles.rows}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { gap: 8, marginBottom: DAILY_SCREEN_GAP, paddingVertical: 16, backgroundColor: COLOR.primary[100] },
  rows: { paddingVertical: 4, paddingStart: SPACE.page },
  coming: { flexDirection: 'row' },
  column: { gap: 8, marginEnd: 12 },
  end: { minWidth: 16, justifyContent: 'center', paddingEnd: SPACE.page },
});
