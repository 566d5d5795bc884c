import { usePopup } from '@/realtime';
import { CloseButton } from '@/ui';
import type { Id } from '@/core/model/Id';

interface QuizAfterRoomProps {
  quizId: Id;
  roomId: string;
}

/** Under construction: the quiz that follows a lesson. */
export function QuizAfterRoom(_props: QuizAfterRoomProps) {
  const { hidePopup } = usePopup();
  return <CloseButton onPress={() => hidePopup()} />;
}
