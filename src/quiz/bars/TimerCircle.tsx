import { COLOR } from '@/ui/theme';

import { useQuiz } from '../attempt/QuizProvider';
import { LAST_SECONDS } from './lastMinutes';
import { Pie } from './Pie';

/** The time that is left, as a slice that turns red for the last minutes. */
export function TimerCircle() {
  const { quiz, timeCount } = useQuiz();
  const look =
    timeCount > LAST_SECONDS
      ? { color: COLOR.blue, ground: COLOR.bluer[100] }
      : { color: COLOR.red[600], ground: COLOR.red[100] };
  return <Pie share={quiz ? timeCount / Math.max(quiz.duration, 1) : 1} {...look} />;
}
