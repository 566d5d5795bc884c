import { StyleSheet, View } from 'react-native';

import { inRows } from '@/core/inRows';
import type { QuizAnswer, QuizQuestion } from '@/core/model/quizRecords';
import { useIsWide } from '@/ui/layout/useIsWide';
import { useLocalSound } from '@/ui/sounds';

import { useQuiz } from '../attempt/QuizProvider';
import { QuizAnswerCard } from './QuizAnswerCard';
import { QuizAnswerRow } from './QuizAnswerRow';

const PICTURES = 2;

/** The answers to choose from: pictures side by side, or words one below the other. */
export function QuizAnswers({ question: { question_id, title, layout, answers } }: { question: QuizQuestion }) {
  const { setAnswer } = useQuiz();
  const { play } = useLocalSound();
  const columns = useIsWide() ? 4 : 2;
  const choose = (answer: QuizAnswer) => {
    void play('selectItem');
    setAnswer(question_id, answer.id);
  };
  const Answer = layout === PICTURES ? QuizAnswerCard : QuizAnswerRow;
  const draw = (answer: QuizAnswer) => (
    <Answer key={answer.id} answer={answer} questionId={question_id} onPress={() => choose(answer)} />
  );
  return (
    <View role="radiogroup" aria-label={title} style={styles.list}>
      {layout === PICTURES
        ? inRows(answers, columns).map((row, place) => (
            <View key={place} style={styles.row}>
              {row.map(draw)}
            </View>
          ))
        : answers.map(draw)}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
});
