import { type RefObject, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';

import { useStateOf } from '@/core/State';
import { useTranslation } from '@/i18n';
import { FailureView, LongList, RefreshControl, RoundButton, useScrollEnd } from '@/ui';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import type { LongListRef } from '@/ui/list';
import { outOfReach } from '@/ui/motion/outOfReach';
import { COLOR } from '@/ui/theme';

import { blockOf } from './blockOf';
import { DailyEmptyView } from './DailyEmptyView';
import { feed } from './feed';
import { DailySpecificHashtagList } from './rows/DailySpecificHashtagList';
import type { DailyRow } from './rowsOf';
import { useFeedRows } from './useFeedRows';

/** The foot grows before the learner gets there. */
const AHEAD = 200;

const keyOf = ({ key }: DailyRow) => key;
const drawRow = ({ item }: { item: DailyRow }) => blockOf(item.type);

interface DailyListProps {
  ref: RefObject<LongListRef | null>;
  goUp: () => void;
}

/** The blocks in the service's order, more topics at the foot, and a way back up. */
export function DailyList({ ref, goUp }: DailyListProps) {
  const { t } = useTranslation();
  const { rows, areShown } = useFeedRows();
  const problem = useStateOf(feed.problem);
  const { height: screenHeight } = useScreenSize();
  const [isFarDown, setFarDown] = useState(false);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setFarDown(nativeEvent.contentOffset.y > screenHeight);
  const rest = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize } = nativeEvent;
    if (contentOffset.y + screenHeight + AHEAD >= contentSize.height / 2) feed.showMoreHashtags();
  };
  /** Where nothing can be scrolled, nobody would ever come to the foot. In a tab out of view nothing has a height. */
  const fill = (_: number, height: number) => {
    if (areShown && height > 0 && height < screenHeight) feed.showMoreHashtags();
  };
  const isUnseen = rows.length > 0 && !areShown;
  const hasFailed = rows.length === 0 && problem !== undefined;
  return (
    <>
      <View {...outOfReach(isUnseen)} style={[styles.list, isUnseen && styles.unseen]}>
        <LongList
          {...useScrollEnd(rest, follow)}
          ref={ref}
          data={rows}
          onContentSizeChange={fill}
          keyExtractor={keyOf}
          renderItem={drawRow}
          // The blocks' own placeholders tell that a load runs.
          refreshControl={<RefreshControl refreshing={false} onRefresh={() => void feed.load(false)} />}
          ListEmptyComponent={hasFailed ? <FailureView error={problem} onRetry={feed.makeUp} /> : undefined}
          ListFooterComponent={areShown ? DailySpecificHashtagList : undefined}
          contentContainerStyle={[styles.content, styles.grown]}
        />
      </View>
      {!areShown && !hasFailed && (
        <View style={[styles.skeleton, styles.content]}>
          <DailyEmptyView />
        </View>
      )}
      {isFarDown && (
        <RoundButton
          icon="goUp"
          accessibilityLabel={t('daily.backToTop')}
          backgroundColor={COLOR.white}
          containerStyle={styles.up}
          onPress={goUp}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  /** At its end nothing lies under the way up. */
  content: { paddingTop: 16, paddingBottom: 48 },
  /** Lets a message stand in the middle. */
  grown: { flexGrow: 1 },
  list: { flex: 1 },
  unseen: { opacity: 0, pointerEvents: 'none' },
  /** Where there is nothing yet, a pull is for the list below it. */
  skeleton: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  up: { position: 'absolute', end: 16, bottom: 16, boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)' },
});
