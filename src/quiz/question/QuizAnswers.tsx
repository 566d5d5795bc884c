/*
 * Lays the answers out in rows, as picture cards or as lines of words, depending on the question's
 * `layout`. A tap plays a sound and stores the choice in the quiz's shared state, from which the
 * answers then read how to look. The row that holds the right answer hands its view to
 * `rightAnswer`, by which the question's view can reach it.
 */
import type { Ref } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';

import { inRows } from '@/core/inRows';
import type { QuizAnswer, QuizQuestion } from '@/core/model/quizRecords';
import { SPACE } from '@/ui/layout/space';
import { useIsWide } from '@/ui/layout/useIsWide';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { useLocalSound } from '@/ui/sounds';

import { useQuiz } from '../attempt/QuizProvider';
import { useAnswerLayout } from '../quizLayout';
import { answerMark } from './answerMark';
import { questionPictures } from './questionPictures';
import { QuizAnswerCard } from './QuizAnswerCard';
import { QuizAnswerRow } from './QuizAnswerRow';

/** The layout in which answers are pictures. Any other one has words. */
const PICTURES = 2;

interface QuizAnswersProps {
  question: QuizQuestion;
  /** Gets the row of the right answer, once that is known. */
  rightAnswer: Ref<HostInstance>;
}

/** The answers to choose from. */
export function QuizAnswers({ question, rightAnswer }: QuizAnswersProps) {
  const { question_id, title, layout, answers } = question;
  const { setAnswer, userAnswers } = useQuiz();
  const given = userAnswers.get(question_id);
  const { play } = useLocalSound();
  const isZoomed = useIsZoomed();
  const hasPictures = layout === PICTURES;
  const isWide = useIsWide();
  // Asked for with pictures as well, though unused then: a hook has to run in every render.
  const words = useAnswerLayout(questionPictures(question).length > 0);
  // A phone held upright gets 2 columns, a wide screen 4; zoom halves that to 1 and 2. The height
  // of 0 sets no minimum, so the cards' content decides.
  const cards = { columns: (isZoomed ? 1 : 2) * (isWide ? 2 : 1), height: 0, gap: SPACE.cards };
  const { columns, height, gap } = hasPictures ? cards : words;
  // Only stores the choice; the verdict is asked for by the button in the bottom bar.
  const choose = (answer: QuizAnswer) => {
    void play('selectItem');
    setAnswer(question_id, answer.id);
  };
  // Both take the same `AnswerProps`, so the rows below need not know which one they render.
  const Answer = hasPictures ? QuizAnswerCard : QuizAnswerRow;
  return (
    <View role="radiogroup" aria-label={title} style={{ gap }}>
      {inRows(answers, columns).map((row, place) => (
        <View
          key={place}
          ref={row.some(({ id }) => answerMark(id, given) === 'correct') ? rightAnswer : undefined}
          style={[styles.row, { minHeight: height }]}
        >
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

/**
 * This gap parts answers within a row; the one between rows comes from the layout. The free place
 * takes the same `flex: 1` as an answer, so that a lone last one in two columns stays half as wide
 * as the row instead of filling it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  free: { flex: 1 },
});
