import { StyleSheet, View } from 'react-native';

import { Motion } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { outOfReach } from '@/ui/motion/outOfReach';

import { useQuiz } from '../attempt/QuizProvider';
import { QuizQuestionView } from './QuizQuestionView';

/** The question on show. The one before it leaves while it comes, quickly: its recording sounds until it has gone. */
export function QuizQuestions() {
  const { quiz, currentIndex } = useQuiz();
  return (
    <View style={styles.stage}>
      {quiz?.questions.map((question, index) => {
        const isShown = index === currentIndex;
        return (
          <Motion
            key={question.question_id}
            isShown={isShown}
            from="below"
            delay={200}
            duration={isShown ? 300 : 150}
            style={styles.question}
            {...outOfReach(!isShown)}
          >
            <QuizQuestionView question={question} />
          </Motion>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1 },
  /** On a tablet a short one stands in the middle. */
  question: { ...StyleSheet.absoluteFill, justifyContent: isTablet ? 'center' : 'flex-start' },
});
