/*
 * Draws the topics of one course, or loading cells or a failure while there is no course. The same
 * cells go into a vertical list on a phone and into a horizontal strip on a tablet. Once the
 * topics are there, the list scrolls to the one at start. Pressing a topic opens its details, or
 * only a notice if it is locked.
 */
import { type ReactElement, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { RoadmapInfo, RoadmapTopic } from '@/core/model/roadmapRecords';
import { $notifier } from '@/core/notices';
import { useTranslation } from '@/i18n';
import { detailOf } from '@/roadmap/actions/detailOf';
import { isLocked } from '@/roadmap/detail/rowsOf';
import { $router } from '@/shell/router';
import { FailureView, LongList } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import type { LongListRef } from '@/ui/list';
import { prefersStillness } from '@/ui/motion/prefersStillness';

import { LoadingCell } from './LoadingCell';
import { Station } from './Station';
import { TopicCell } from './TopicCell';

interface CourseTopicsProps {
  /** Missing until it has come. */
  course?: RoadmapInfo;
  /** Why it could not be had. */
  error: unknown;
  /**
   * Offered only while there is no course: topics that are there stay, even if a later request
   * fails.
   */
  onRetry: () => void;
  /** Position of the topic that is to be in view. */
  start?: number;
  /**
   * Scrolls away with the topics on a phone; on a tablet it stands above the strip.
   */
  header: ReactElement;
}

/**
 * The index keeps keys apart should the same topic occur twice in a course.
 */
const keyOf = ({ topic_id }: RoadmapTopic, index: number) => `${topic_id}-${index}`;

/** The topics of a course: one below the other on a phone, side by side on a tablet. */
export function CourseTopics({ course, error, onRetry, start = 0, header }: CourseTopicsProps) {
  const { t } = useTranslation();
  const list = useRef<LongListRef>(null);
  const topics = course?.topics ?? [];
  // Kept within the list: a start of 5 with 3 topics gives 2. Without topics it is -1, and nothing
  // is scrolled.
  const place = Math.min(start, topics.length - 1);
  // Runs when the place changes, not at each render, so fresh data with the same place doesn't
  // pull the learner back from where they scrolled to. Place 0 is in view from the start. Whoever
  // prefers less motion gets a jump.
  useEffect(() => {
    if (place > 0) list.current?.scrollToIndex({ index: place, viewPosition: 0.5, animated: !prefersStillness() });
  }, [place]);

  const cell = ({ item: topic, index }: { item: RoadmapTopic; index: number }) => {
    // A locked topic can still be pressed, so that the learner is told why it doesn't open.
    const isAhead = isLocked(topic);
    const open = () => {
      if (isAhead) $notifier.alert(t('common.topic_not_for_level'));
      else if (course) $router.push('TopicDetailScreen', detailOf({ topic, index }, course));
    };
    return (
      <Station index={index}>
        <TopicCell topic={topic} isLocked={isAhead} onPress={open} />
      </Station>
    );
  };
  // An error goes before the loading cells. On a phone the style is false, which React Native
  // ignores, and the cells stand one below the other.
  const missing = error ? (
    <FailureView isQuiet error={error} onRetry={onRetry} />
  ) : (
    <View style={isTablet && [styles.strip, styles.coming, styles.stations]}>
      {[0, 1, 2, 3].map((index) => (
        <Station key={index} index={index}>
          <LoadingCell />
        </Station>
      ))}
    </View>
  );
  // Both layouts share these, the ref too, so scrolling to the start works the same in either.
  // Just one of the two lists is ever mounted.
  const rows = { ref: list, data: topics, keyExtractor: keyOf, renderItem: cell };
  if (!isTablet) {
    return (
      <LongList
        {...rows}
        ListHeaderComponent={header}
        ListEmptyComponent={course ? undefined : missing}
        contentContainerStyle={styles.content}
      />
    );
  }
  // The outer view scrolls up and down and the list inside it sideways, so they don't compete for
  // the same gesture.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {header}
      {course ? (
        <View style={styles.strip}>
          <LongList {...rows} horizontal contentContainerStyle={styles.stations} />
        </View>
      ) : (
        missing
      )}
    </ScrollView>
  );
}

/**
 * The auto margins share out the height that flexGrow leaves free; if there is none, they shrink
 * to nothing and the page scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: 16, paddingBottom: 24 },
  /** In the middle of what the header leaves. */
  strip: { marginVertical: 'auto' },
  /** The first one stands below the start of the header. */
  stations: { paddingHorizontal: '5%' },
  coming: { flexDirection: 'row', overflow: 'hidden' },
});
