import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { WORD_PICTURE } from '@/ui/words';

import { CARD } from './cardShape';

const Line = ({ width }: { width: number }) => <ShimmerPlaceholder loading width={width} shimmerStyle={styles.line} />;

const Picture = () => <ShimmerPlaceholder loading shimmerStyle={styles.picture} />;

/** Words that are on their way. */
export const VocabularySkeletonView = () =>
  [0, 1, 2].map((card) => (
    <View key={card} style={CARD}>
      {isTablet && <Picture />}
      <View style={styles.texts}>
        <View style={styles.top}>
          {!isTablet && <Picture />}
          <View style={styles.word}>
            <Line width={120} />
            <Line width={80} />
            <Line width={100} />
          </View>
        </View>
        <Line width={220} />
        <Line width={180} />
        <Line width={80} />
      </View>
    </View>
  ));

const styles = StyleSheet.create({
  picture: { width: WORD_PICTURE, height: WORD_PICTURE, margin: 0, borderRadius: 12 },
  texts: { flex: 1, gap: 12 },
  top: { flexDirection: 'row', gap: 12 },
  word: { gap: 10, paddingVertical: 4 },
  line: { margin: 0 },
});
