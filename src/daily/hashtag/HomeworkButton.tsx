import type { QuizInfo } from '@/core/model/quizRecords';
import { quizOffer, usePopup } from '@/realtime';
import { PillButton } from '@/ui';

/** Offers the quiz of a lesson once more, as it was offered after the lesson. */
export function HomeworkButton({ quiz }: { quiz: QuizInfo }) {
  const { addPopup, hidePopup } = usePopup();
  const offer = () => {
    addPopup(quizOffer(quiz));
    hidePopup();
  };
  return <PillButton tx="quiz.homework" onPress={offer} />;
}
