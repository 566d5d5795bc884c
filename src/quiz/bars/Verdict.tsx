import { StyleSheet, View } from 'react-native';

import { Collapse, Motion } from '@/ui';
import { useLast } from '@/ui/motion';

import { answerOf, isJudged, questionOf, type QuizState } from '../attempt/QuizAttempt';
import { verdictLooks } from '../verdictLooks';
import { QuestionResult } from './QuestionResult';

interface VerdictProps {
  quiz: QuizState;
  /** Its words stand beside the buttons, and not above them. */
  isBeside: boolean;
}

/** What the service says to the answer on show. Its colour fills the whole bar. */
export function Verdict({ quiz, isBeside }: VerdictProps) {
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
