import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';

import { DailyTopicRegisteredView } from '@/booking';
import { useUserInfo } from '@/core/store/accessors';
import { FailureView, LongList, RefreshControl, Screen } from '@/ui';
import { COLOR } from '@/ui/theme';

import { useIsPageWhole } from '../main/useIsPageWhole';
import { roadmaps, useRoadmapMain, useRoadmapProblems } from '../main/useRoadmapMain';
import { CourseShelf } from './CourseShelf';
import { CourseSkeletonView } from './CourseSkeletonView';
import { type CourseSection, sectionsOf } from './sectionsOf';
import { shelvesOf } from './shelvesOf';
import { useColumns } from './useColumns';

const keyOf = ([first]: CourseSection[]) => `${first?.kind}-${first?.level}`;

/** All courses: the one that the learner studies, those of the learner's level, and the others. */
export default function RoadmapMain() {
  const { roadmapLevels, dailyBlocks } = useRoadmapMain();
  const { list: problem } = useRoadmapProblems();
  const [isRefreshing, setRefreshing] = useState(false);
  const level = useUserInfo()?.level;
  const columns = useColumns();
  const shelves = useMemo(() => shelvesOf(sectionsOf(roadmapLevels, level), columns), [roadmapLevels, level, columns]);

  const refresh = async () => {
    setRefreshing(true);
    await roadmaps.refresh();
    setRefreshing(false);
  };
  const isWhole = useIsPageWhole(shelves.length > 0 || problem !== undefined);
  const hasBookings = isWhole && dailyBlocks.some(({ type }) => type === 'registered_topics');
  return (
    <Screen backgroundColor={COLOR.background[500]}>
      <LongList
        data={isWhole ? shelves : []}
        keyExtractor={keyOf}
        renderItem={({ item }) => <CourseShelf sections={item} columns={columns} />}
        ListHeaderComponent={hasBookings ? DailyTopicRegisteredView : undefined}
        ListEmptyComponent={
          problem ? <FailureView error={problem} onRetry={() => void roadmaps.reload()} /> : CourseSkeletonView
        }
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} />}
        contentContainerStyle={styles.content}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 24 },
});
