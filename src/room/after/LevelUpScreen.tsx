import { usePopup } from '@/realtime';
import { CloseButton } from '@/ui';
import type { UserPopup } from '@/core/model/afterLessonRecords';

interface LevelUpScreenProps {
  data: UserPopup;
}

/** Under construction: a new level. */
export function LevelUpScreen(_props: LevelUpScreenProps) {
  const { hidePopup } = usePopup();
  return <CloseButton onPress={() => hidePopup()} />;
}
