import { type ReactElement, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { RoadmapInfo, RoadmapTopic } from '@/core/model/roadmapRecords';
import { FailureView, Icon, LongList } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import type { LongListRef } from '@/ui/list';

import { LoadingCells } from './LoadingCells';
import { openCourseTopic } from './openCourseTopic';
import { TopicCell } from './TopicCell';

interface CourseTopicsProps {
  /** Missing until it has come. */
  course?: RoadmapInfo;
  /** It could not be had. */
  hasFailed: boolean;
  onRetry: () => void;
  /** Position of the topic that is to be in view. */
  start?: number;
  header: ReactElement;
}

const keyOf = ({ topic_id }: RoadmapTopic, index: number) => `${topic_id}-${index}`;

/** The topics of a course: one below the other on a phone; on a tablet side by side, each on an island. */
export function CourseTopics({ course, hasFailed, onRetry, start = 0, header }: CourseTopicsProps) {
  const list = useRef<LongListRef>(null);
  const topics = course?.topics ?? [];
  const last = topics.length - 1;
  useEffect(() => {
    if (start > 0 && last > 0) list.current?.scrollToIndex({ index: Math.min(start, last), viewPosition: 0.5 });
  }, [start, last]);

  const cell = ({ item, index }: { item: RoadmapTopic; index: number }) => {
    const topic = <TopicCell topic={item} onPress={() => course && openCourseTopic(course, index)} />;
    return (
      <View style={[styles.cell, isTablet && styles.station, isTablet && index % 2 === 1 && styles.lower]}>
        {topic}
        {isTablet && <Icon icon={index % 3 === 0 ? 'island' : 'island2'} containerStyle={styles.island} />}
      </View>
    );
  };
  const missing = hasFailed ? <FailureView isQuiet onRetry={onRetry} /> : <LoadingCells />;
  const row = { ref: list, data: topics, keyExtractor: keyOf, renderItem: cell };
  if (!isTablet) {
    return (
      <LongList
        {...row}
        ListHeaderComponent={header}
        ListEmptyComponent={course ? undefined : missing}
        contentContainerStyle={styles.content}
      />
    );
  }
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {header}
      {course ? (
        <View style={styles.strip}>
          <LongList {...row} horizontal />
        </View>
      ) : (
        missing
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: 16, paddingBottom: 24 },
  /** In the middle of what the header leaves. */
  strip: { marginVertical: 'auto' },
  cell: { paddingHorizontal: 16, paddingBottom: 16 },
  station: { width: 400 },
  lower: { marginTop: 64 },
  island: { alignSelf: 'center', marginTop: 12 },
});
