import { StyleSheet, View } from 'react-native';

import { Collapse, Motion } from '@/ui';
import { useLast } from '@/ui/motion';

import { answerOf, isJudged, questionOf } from '../attempt/QuizAttempt';
import { useQuiz } from '../attempt/QuizProvider';
import { verdictLooks } from '../verdictLooks';
import { QuestionResult } from './QuestionResult';

/**
 * What the service says to the answer on show. Its colour fills the whole bar, its words stand above the buttons or
 * `isBeside` them.
 */
export function Verdict({ isBeside }: { isBeside: boolean }) {
  const quiz = useQuiz();
  const given = answerOf(quiz);
  const isShown = isJudged(given);
  const type = given?.isCorrect ? 'correct' : 'wrong';
  const { fill } = verdictLooks[useLast(isShown ? type : undefined) ?? type];
  const right = questionOf(quiz)?.answers.find(({ id }) => id === given?.answerCorrect?.[0]);
  return (
    <>
      <Motion
        isShown={isShown}
        from={isShown ? 'bottom' : 'fade'}
        duration={isShown ? 200 : 500}
        style={[StyleSheet.absoluteFill, { backgroundColor: fill }]}
      />
      <View aria-live="polite" style={isBeside && styles.beside}>
        <Collapse isOpen={isShown}>
          {/* Of another question's verdict nothing may stay, not even for a moment. */}
          {isShown && (
            <View key={given?.questionId} style={!isBeside && styles.above}>
              <QuestionResult type={type} correctAnswer={right?.title} />
            </View>
          )}
        </Collapse>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  beside: { flex: 1 },
  above: { paddingBottom: 16 },
});
