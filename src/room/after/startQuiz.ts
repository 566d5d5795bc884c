import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import type { Id } from '@/core/model/Id';
import { $alert } from '@/core/notices';
import { popups } from '@/realtime/services';
import { $router } from '@/shell/router';

/** From the offer to the quiz, if the service has one. The next popup waits for its end, and for nothing else. */
export async function startQuiz(quizId: Id, roomId: string): Promise<void> {
  popups.hidePopup(false);
  try {
    const { data } = expectSuccess(await api.quiz.create({ room_id: roomId, quiz_id: quizId }));
    if (data) return $router.push('Quiz', { quizId, roomId });
  } catch (error) {
    $alert.show('Oops', (error as Error).message);
  }
  // After a long wait the next one may be there already.
  if (!popups.shown.get()) popups.hidePopup();
}
