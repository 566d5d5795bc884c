import { StyleSheet, View } from 'react-native';

import type { QuizQuestion } from '@/core/model/quizRecords';
import { Motion, useReadInFront } from '@/ui';
import { outOfReach } from '@/ui/motion/outOfReach';

import { useQuiz } from './attempt/QuizProvider';
import { QuizQuestionView } from './question/QuizQuestionView';

/** The question on show. The one before it leaves while it comes. */
export function QuizQuestions() {
  const { quiz, currentIndex } = useQuiz();
  return (
    <View style={styles.stage}>
      {quiz?.questions.map((question, index) => (
        <QuestionPage key={question.question_id} question={question} isShown={index === currentIndex} />
      ))}
    </View>
  );
}

function QuestionPage({ question, isShown }: { question: QuizQuestion; isShown: boolean }) {
  const page = useReadInFront(isShown);
  return (
    <Motion isShown={isShown} from="below" delay={200} style={StyleSheet.absoluteFill} {...outOfReach(!isShown)}>
      <View ref={page} role="group" aria-label={question.title} style={styles.page}>
        <QuizQuestionView question={question} />
      </View>
    </Motion>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1 },
  page: { flex: 1, outlineWidth: 0 },
});
