import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { useIsWide } from '@/ui/layout/useIsWide';

import { ANSWER_HEIGHT, BAR_HEIGHT, useQuestionPadding } from '../quizLayout';

const ANSWERS = [0, 1, 2];

/** The shape of a question that is on its way. */
export function QuestionSkeleton() {
  const width = useIsWide() ? '48%' : '100%';
  return (
    <View style={[styles.question, { padding: useQuestionPadding() }, isTablet && styles.middle]}>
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
  question: { gap: 24 },
  /** As the question will, above the bar that comes with it. */
  middle: { flex: 1, justifyContent: 'center', marginBottom: BAR_HEIGHT },
  title: { gap: 8 },
  line: { height: 24, margin: 0 },
  answers: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12 },
  answer: { height: ANSWER_HEIGHT, margin: 0, borderRadius: 16 },
});
