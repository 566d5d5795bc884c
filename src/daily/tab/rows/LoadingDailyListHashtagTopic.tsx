import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { DAILY_SCREEN_GAP } from '@/ui/layout/useMaxDimensions';

import { LoadingCards } from './LoadingCards';
import { useDailyTopicItemSize } from './useDailyTopicItemSize';

/** A row of topics that is on its way. */
export const LoadingDailyListHashtagTopic = () => (
  <View style={styles.block}>
    <ShimmerPlaceholder loading shimmerStyle={styles.title} />
    <LoadingCards {...useDailyTopicItemSize()} />
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 8, marginBottom: DAILY_SCREEN_GAP - 4 },
  title: { width: 160, height: 20, margin: 0, marginStart: SPACE.page },
});
