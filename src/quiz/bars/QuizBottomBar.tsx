import { MainButton } from '@/ui';

import { useQuiz } from '../attempt/QuizProvider';

/** The verdict, and the way from question to question. `onPressDone` leads to the score. */
export function QuizBottomBar({ onPressDone }: { onPressDone: () => void }) {
  const { isCompleted, onSubmitAnswer } = useQuiz();
  return <MainButton label="Kiểm tra" onPress={isCompleted ? onPressDone : () => void onSubmitAnswer()} />;
}
