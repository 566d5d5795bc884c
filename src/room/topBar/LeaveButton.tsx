import { useTranslation } from '@/i18n';
import { useRoom } from '@/realtime';
import { useModal } from '@/shell/modal';
import { RoundButton } from '@/ui';
import { useIsWide } from '@/ui/layout/useIsWide';
import { COLOR } from '@/ui/theme';

import { LeaveRoomDialog } from './LeaveRoomDialog';
import { leaveRoomType } from './leaveRoomType';

/** The way out of the lesson, which asks first. */
export function LeaveButton() {
  const { t } = useTranslation();
  const { room, credential, onCloseRoom } = useRoom();
  const modal = useModal();
  const isWide = useIsWide();

  const ask = () => {
    const leave = () => void onCloseRoom(true);
    const dialog = <LeaveRoomDialog type={leaveRoomType(room, credential)} onLeaveRoom={leave} />;
    modal.show(dialog, true, isWide ? 'center' : undefined);
  };
  return (
    <RoundButton
      icon="back"
      diameter={40}
      backgroundColor={COLOR.white}
      accessibilityLabel={t('common.leaveRoom')}
      onPress={ask}
    />
  );
}
