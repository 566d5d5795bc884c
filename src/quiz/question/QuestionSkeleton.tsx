/*
 * Draws two shimmering lines for the title and three blocks for the answers. Columns, height, gap
 * and padding come from the same hooks that the real question uses, so that little moves when it
 * takes this one's place.
 */
import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';

import { BAR_HEIGHT, useAnswerLayout, useQuestionPadding } from '../quizLayout';

const ANSWERS = [0, 1, 2];

/** The shape of a question that is on its way. */
export function QuestionSkeleton() {
  const { columns, height, gap } = useAnswerLayout();
  // Two blocks of 48% leave 4% of the row for the gap between them. At 50% each, any gap would
  // push the second one into the next row. In two columns the third block stands alone below.
  const width = columns === 1 ? '100%' : '48%';
  return (
    <View style={[styles.question, { padding: useQuestionPadding() }, isTablet && styles.middle]}>
      <View style={styles.title}>
        <ShimmerPlaceholder loading width="90%" shimmerStyle={styles.line} />
        <ShimmerPlaceholder loading width="60%" shimmerStyle={styles.line} />
      </View>
      <View style={[styles.answers, { gap }]}>
        {ANSWERS.map((place) => (
          <ShimmerPlaceholder key={place} loading style={{ width }} shimmerStyle={[styles.answer, { height }]} />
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
  answers: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  answer: { margin: 0, borderRadius: 16 },
});
