import { StyleSheet, View } from 'react-native';

import { inRows } from '@/core/inRows';
import type { QuizAnswer, QuizQuestion } from '@/core/model/quizRecords';
import { useIsWide } from '@/ui/layout/useIsWide';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { useLocalSound } from '@/ui/sounds';

import { useQuiz } from '../attempt/QuizProvider';
import { QuizAnswerCard } from './QuizAnswerCard';
import { QuizAnswerRow } from './QuizAnswerRow';

/** The layout in which answers are pictures. Any other one has words. */
const PICTURES = 2;

/** The answers to choose from. */
export function QuizAnswers({ question: { question_id, title, layout, answers } }: { question: QuizQuestion }) {
  const { setAnswer } = useQuiz();
  const { play } = useLocalSound();
  const isZoomed = useIsZoomed();
  const hasPictures = layout === PICTURES;
  const columns = (hasPictures && !isZoomed ? 2 : 1) * (useIsWide() ? 2 : 1);
  const choose = (answer: QuizAnswer) => {
    void play('selectItem');
    setAnswer(question_id, answer.id);
  };
  const Answer = hasPictures ? QuizAnswerCard : QuizAnswerRow;
  return (
    <View role="radiogroup" aria-label={title} style={styles.list}>
      {inRows(answers, columns).map((row, place) => (
        <View key={place} style={styles.row}>
          {row.map((answer) => (
            <Answer key={answer.id} answer={answer} questionId={question_id} onPress={() => choose(answer)} />
          ))}
          {/* Pictures fill the last row, words leave its end free. */}
          {!hasPictures && row.length < columns && <View style={styles.free} />}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  free: { flex: 1 },
});
