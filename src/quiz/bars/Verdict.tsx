import { StyleSheet, View } from 'react-native';

import { Collapse, Motion } from '@/ui';
import { useLast } from '@/ui/motion';

import { answerOf, isJudged, type QuizState } from '../attempt/QuizAttempt';
import { QuestionResult } from './QuestionResult';
import { VERDICT } from './verdictLooks';

interface VerdictProps {
  quiz: QuizState;
  /** Its words stand beside the buttons, and not above them. */
  isBeside: boolean;
}

/** Comes with the verdict to the question on show, and leaves with it. Its colour fills the whole bar. */
export function Verdict({ quiz, isBeside }: VerdictProps) {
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
      <View aria-live="polite" style={isBeside && styles.beside}>
        <Collapse isOpen={isShown}>
          {/* Two verdicts in a row may read the same, and are both to be read out. */}
          <View key={last?.questionId} style={!isBeside && styles.above}>
            {last && <QuestionResult type={type} correctAnswer={right?.title} />}
          </View>
        </Collapse>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  beside: { flex: 1 },
  above: { paddingBottom: 16 },
});
