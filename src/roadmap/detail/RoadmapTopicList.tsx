import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DailyTopicRegisteredView } from '@/booking';
import { store } from '@/core/store/store';
import { fetchUserMeAction } from '@/core/store/userSlice';
import { I18Text, LongList, RefreshControl } from '@/ui';
import type { LongListRef } from '@/ui/list';

import { TopicCard } from '../cards/TopicCard';
import { NextLevel } from '../ends/NextLevel';
import { RSkipLevelView } from '../ends/RSkipLevelView';
import { roadmaps, useRoadmapMain } from '../main/useRoadmapMain';
import { StageTargetProgress } from '../targets/StageTargetProgress';
import { RoadmapTopicItemSkeleton } from './RoadmapTopicItemSkeleton';
import { currentPlace, type RoadmapRow, rowsOf } from './rowsOf';

/** The rows are there by then, and the learner has seen that there are more above. */
const PAUSE = 500;

const keyOf = ({ key }: RoadmapRow) => key;

function drawRow({ item }: { item: RoadmapRow }) {
  switch (item.kind) {
    case 'header':
      return (
        <View style={styles.band}>
          <I18Text text={item.stage.name} role="heading" weight="medium" />
        </View>
      );
    case 'progress':
      return <StageTargetProgress stage={item.stage} />;
    case 'topic':
      return <TopicCard row={item} />;
    case 'skip_level':
      return <RSkipLevelView />;
    case 'next_level':
      return <NextLevel />;
  }
}

const Gap = () => <View style={styles.gap} />;

export function RoadmapTopicList() {
  const { currentRoadmap, dailyBlocks } = useRoadmapMain();
  const list = useRef<LongListRef>(null);
  const hasScrolled = useRef(false);
  const [isRefreshing, setRefreshing] = useState(false);
  const rows = useMemo(() => (currentRoadmap ? rowsOf(currentRoadmap) : []), [currentRoadmap]);
  const current = currentRoadmap?.current_step ?? 0;

  useEffect(() => {
    const place = currentPlace(rows, current);
    if (place.index === 0) return;
    const pause = setTimeout(() => {
      list.current?.scrollToIndex({ ...place, animated: hasScrolled.current });
      hasScrolled.current = true;
    }, PAUSE);
    return () => clearTimeout(pause);
  }, [rows, current]);

  const refresh = async () => {
    if (isRefreshing) return;
    setRefreshing(true);
    void store.dispatch(fetchUserMeAction());
    await roadmaps.fetchUIBlock();
    setRefreshing(false);
  };
  const hasBookings = dailyBlocks.some(({ type }) => type === 'registered_topics');
  return (
    <LongList
      ref={list}
      data={rows}
      keyExtractor={keyOf}
      renderItem={drawRow}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={hasBookings ? DailyTopicRegisteredView : undefined}
      ListEmptyComponent={RoadmapTopicItemSkeleton}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} />}
    />
  );
}

const styles = StyleSheet.create({
  band: { height: 40, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.08)' },
  gap: { height: 16 },
});
