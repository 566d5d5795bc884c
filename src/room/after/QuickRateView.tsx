import { usePopup } from '@/realtime';
import { CloseButton } from '@/ui';
import type { UserPopup } from '@/core/model/afterLessonRecords';

interface QuickRateViewProps {
  data: UserPopup;
}

/** Under construction: the teacher has said a word about the lesson. */
export function QuickRateView(_props: QuickRateViewProps) {
  const { hidePopup } = usePopup();
  return <CloseButton onPress={() => hidePopup()} />;
}
