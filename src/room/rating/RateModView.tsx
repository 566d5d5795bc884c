import { usePopup } from '@/realtime';
import { $router } from '@/shell/router';
import { CloseButton } from '@/ui';

interface RateModViewProps {
  roomId: string;
  modId: number;
  modName: string;
  modAvatar: string;
}

/** Under construction: the learner rates the teacher. */
export function RateModView(_props: RateModViewProps) {
  const { hidePopup } = usePopup();
  return <CloseButton onPress={() => ($router.count() === 1 ? hidePopup() : $router.popToRoot())} />;
}
