import { QuizProvider } from './attempt/QuizProvider';
import { UIQuizScreen } from './UIQuizScreen';
import { useNewQuiz } from './useNewQuiz';

/** The quiz of a lesson. Whoever opens it begins anew. */
export default function QuizScreen() {
  return (
    <QuizProvider quizInfo={useNewQuiz()}>
      <UIQuizScreen />
    </QuizProvider>
  );
}
