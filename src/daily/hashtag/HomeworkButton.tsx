import type { QuizInfo } from '@/core/model/quizRecords';
import { usePopup } from '@/realtime';
import { PillButton } from '@/ui';

/** Offers the quiz of a lesson once more, as it was offered after the lesson. */
export function HomeworkButton({ quiz: { quiz_id, room_id } }: { quiz: QuizInfo }) {
  const { addPopup, hidePopup } = usePopup();
  const offer = () => {
    addPopup({
      type: 'quiz',
      id: 'QUIZ',
      roomId: room_id,
      extraData: { is_completed: true, quiz_id, room_id, objectives: [] },
    });
    hidePopup();
  };
  return <PillButton tx="quiz.homework" onPress={offer} />;
}
