import { View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';

import { TOPIC_ROW } from './topicRow';

const TITLES = [160, 220, 130, 190, 150, 210];
/** Begins where the title will. */
const LINE = { margin: 0 };

/** Topics that are on their way. */
export const VocabTopicSkeletonView = () =>
  TITLES.map((width) => (
    <View key={width} style={TOPIC_ROW}>
      <ShimmerPlaceholder loading width={width} shimmerStyle={LINE} />
    </View>
  ));
