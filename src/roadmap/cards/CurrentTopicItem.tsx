import { StyleSheet, View } from 'react-native';

import { isTablet } from '@/ui/layout/deviceLayout';
import { INK } from '@/ui/theme';

import type { TopicRow } from '../detail/rowsOf';
import { AnimatedStartButton } from './AnimatedStartButton';
import { BookedLessons } from './BookedLessons';
import { CurrentTopicContentMobile } from './CurrentTopicContentMobile';
import { TopicSummary } from './TopicSummary';

/** The topic to take now. */
export const CurrentTopicItem = ({ row }: { row: TopicRow }) => (
  <>
    {isTablet ? (
      <TopicSummary row={row} size="lg">
        <BookedLessons row={row} />
      </TopicSummary>
    ) : (
      <CurrentTopicContentMobile row={row} />
    )}
    <View style={styles.frame} />
    <AnimatedStartButton />
  </>
);

const styles = StyleSheet.create({
  /** Around the whole card. */
  frame: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderColor: INK.blue,
    borderRadius: 16,
    pointerEvents: 'none',
  },
});
