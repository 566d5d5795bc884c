import { usePopup } from '@/realtime';
import { CloseButton } from '@/ui';
import type { RoomCompletionInfo } from '@/core/model/afterLessonRecords';

interface CompleteRoadmapLessonViewProps {
  data: RoomCompletionInfo;
}

/** Under construction: a lesson of a course is done. */
export function CompleteRoadmapLessonView(_props: CompleteRoadmapLessonViewProps) {
  const { hidePopup } = usePopup();
  return <CloseButton onPress={() => hidePopup()} />;
}
