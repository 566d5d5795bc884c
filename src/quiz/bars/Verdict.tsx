import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Collapse, Motion } from '@/ui';
import { useLast } from '@/ui/motion';

import { answerOf, isJudged, type QuizState } from '../attempt/QuizAttempt';
import { QuestionResult } from './QuestionResult';
import { VERDICT } from './verdictLooks';

interface VerdictProps {
  quiz: QuizState;
  /** Of the words; the colour fills the bar that they stand in. */
  style?: StyleProp<ViewStyle>;
}

/** Comes with the verdict to the question on show, and leaves with it. */
export function Verdict({ quiz, style }: VerdictProps) {
  const given = answerOf(quiz);
  const isShown = isJudged(given);
  const last = useLast(isShown ? given : undefined);
  const type = last?.isCorrect ? 'correct' : 'wrong';
  const question = quiz.quiz?.questions.find(({ question_id }) => question_id === last?.questionId);
  const right = question?.answers.find(({ id }) => id === last?.answerCorrect?.[0]);
  return (
    <>
      <Motion
        isShown={isShown}
        from={isShown ? 'bottom' : 'fade'}
        duration={isShown ? 200 : 500}
        style={[StyleSheet.absoluteFill, { backgroundColor: VERDICT[type].fill }]}
      />
      <View aria-live="polite" style={style}>
        <Collapse isOpen={isShown}>
          {/* Two verdicts in a row may read the same, and are both to be read out. */}
          {last && <QuestionResult key={last.questionId} type={type} correctAnswer={right?.title} />}
        </Collapse>
      </View>
    </>
  );
}
