import { messageOf } from '@/core/http/ApiError';
import type { Id } from '@/core/model/Id';
import { $alert, $loading } from '@/core/notices';
import { session } from '@/core/session/session';
import { createQuiz } from '@/quiz';
import { popups } from '@/realtime/services';
import { $router } from '@/shell/router';

/** From the offer to the quiz, if the service has one. The next popup waits for its end, and for nothing else. */
export async function startQuiz(quizId: Id, roomId: string): Promise<void> {
  const { number } = session;
  /** Not for the next learner, nor in a lesson that has begun meanwhile. */
  const isWanted = () => number === session.number && !$router.canExitApp();
  popups.hidePopup(false);
  $loading.show();
  try {
    const { data } = await createQuiz({ room_id: roomId, quiz_id: quizId });
    if (data && isWanted()) return $router.push('Quiz', { quizId, roomId });
  } catch (error) {
    if (isWanted()) $alert.show('Oops', messageOf(error));
  } finally {
    $loading.hide();
  }
  // After a long wait the next one may be there already.
  if (!popups.shown.get()) popups.hidePopup();
}
