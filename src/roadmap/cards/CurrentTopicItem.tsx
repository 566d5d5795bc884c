import { StyleSheet, View } from 'react-native';

import { isTablet } from '@/ui/layout/deviceLayout';
import { INK } from '@/ui/theme';

import type { TopicRow } from '../detail/rowsOf';
import { AnimatedStartButton } from './AnimatedStartButton';
import { CurrentTopicContentMobile } from './CurrentTopicContentMobile';
import { CurrentTopicContentTablet } from './CurrentTopicContentTablet';

const CurrentTopicContent = isTablet ? CurrentTopicContentTablet : CurrentTopicContentMobile;

/** The topic to take now. */
export const CurrentTopicItem = ({ row }: { row: TopicRow }) => (
  <>
    <CurrentTopicContent row={row} />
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
