import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DailyTopicRegisteredView } from '@/booking';
import { store } from '@/core/store/store';
import { fetchUserMeAction } from '@/core/store/userSlice';
import { FailureView, I18Text, RefreshControl, WholeList } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { TopicCard } from '../cards/TopicCard';
import { NextLevel } from '../ends/NextLevel';
import { RSkipLevelView } from '../ends/RSkipLevelView';
import { useIsPageWhole } from '../main/useIsPageWhole';
import { roadmaps, useRoadmapMain, useRoadmapProblems } from '../main/useRoadmapMain';
import { StageTargetProgress } from '../targets/StageTargetProgress';
import { RoadmapTopicItemSkeleton } from './RoadmapTopicItemSkeleton';
import { type RoadmapRow, rowsOf } from './rowsOf';
import { useCurrentLesson } from './useCurrentLesson';

const keyOf = ({ key }: RoadmapRow) => key;

function contentOf(row: RoadmapRow) {
  switch (row.kind) {
    case 'header':
      return <I18Text text={row.stage.name} role="heading" weight="medium" align="center" />;
    case 'progress':
      return <StageTargetProgress stage={row.stage} />;
    case 'topic':
      return <TopicCard row={row} />;
    case 'skip_level':
      return <RSkipLevelView />;
    case 'next_level':
      return <NextLevel />;
  }
}

const drawRow = ({ item }: { item: RoadmapRow }) => (
  <View style={item.kind === 'header' ? styles.band : styles.column}>{contentOf(item)}</View>
);

export function RoadmapTopicList() {
  const { currentRoadmap, dailyBlocks } = useRoadmapMain();
  const { course: problem } = useRoadmapProblems();
  const isWhole = useIsPageWhole(currentRoadmap !== undefined || problem !== undefined);
  const course = isWhole ? currentRoadmap : undefined;
  const rows = useMemo(() => (course ? rowsOf(course) : []), [course]);
  const { list, hold, comeBack } = useCurrentLesson(rows, currentRoadmap?.current_step ?? 0);
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    void store.dispatch(fetchUserMeAction());
    await comeBack(roadmaps.pull());
    setRefreshing(false);
  };
  const hasBookings = isWhole && dailyBlocks.some(({ type }) => type === 'registered_topics');
  // A band lies at the edge, a card doesn't.
  const space = rows[0]?.kind === 'topic' && <View style={styles.space} />;
  return (
    <WholeList
      ref={list}
      testID="lessons"
      data={rows}
      keyExtractor={keyOf}
      renderItem={drawRow}
      gap={SPACE.blocks}
      header={
        hasBookings ? (
          <View style={styles.column}>
            <DailyTopicRegisteredView course={currentRoadmap} />
          </View>
        ) : (
          space
        )
      }
      empty={
        <View style={[styles.column, styles.empty]}>
          {problem ? (
            <FailureView error={problem} onRetry={() => void roadmaps.reload()} />
          ) : (
            <RoadmapTopicItemSkeleton />
          )}
        </View>
      }
      onTouch={hold}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} />}
    />
  );
}

const styles = StyleSheet.create({
  /** On a tablet a lesson's title stays near its picture. */
  column: { width: '100%', maxWidth: 600, marginHorizontal: 'auto' },
  /** Lets a message stand in the middle. */
  empty: { flexGrow: 1 },
  space: { height: 16 },
  band: {
    justifyContent: 'center',
    minHeight: 40,
    paddingHorizontal: SPACE.page,
    paddingVertical: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.08)',
  },
});
