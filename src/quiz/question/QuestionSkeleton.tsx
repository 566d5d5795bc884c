import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { useIsWide } from '@/ui/layout/useIsWide';

import { QUESTION_PADDING } from './ListImageView';

const ANSWERS = [0, 1, 2];

/** The shape of a question that is on its way. */
export function QuestionSkeleton() {
  const width = useIsWide() ? '48%' : '100%';
  return (
    <View style={styles.question}>
      <View style={styles.title}>
        <ShimmerPlaceholder loading width="90%" shimmerStyle={styles.line} />
        <ShimmerPlaceholder loading width="60%" shimmerStyle={styles.line} />
      </View>
      <View style={styles.answers}>
        {ANSWERS.map((place) => (
          <ShimmerPlaceholder key={place} loading style={{ width }} shimmerStyle={styles.answer} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  question: { flex: 1, justifyContent: isTablet ? 'center' : 'flex-start', padding: QUESTION_PADDING, gap: 24 },
  title: { gap: 8 },
  line: { height: 24, margin: 0 },
  answers: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12 },
  answer: { height: 52, margin: 0, borderRadius: 16 },
});
