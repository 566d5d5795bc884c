import { useEffect } from 'react';

import { useAppConfiguration } from '@/core/store/accessors';
import type { TranslationKey } from '@/i18n';
import { useRoom } from '@/realtime';
import { DialogCard } from '@/realtime/dialogs/DialogCard';
import { DialogPicture } from '@/realtime/dialogs/DialogPicture';
import { useModal } from '@/shell/modal';
import { I18Text, MainButton } from '@/ui';
import { COLOR } from '@/ui/theme';

import { LeaveRoomType, lockTime } from './leaveRoomType';

const TEXTS: Record<LeaveRoomType, { title: TranslationKey; description?: TranslationKey }> = {
  [LeaveRoomType.RUNNING]: { title: 'common.leaveRoom', description: 'common.leaveRunningRoomDes' },
  [LeaveRoomType.PENDING]: { title: 'common.leaveRoom', description: 'common.leaveRoomDes' },
  [LeaveRoomType.LISTEN]: { title: 'common.leaveRoomListenTitle' },
  [LeaveRoomType.BOOKING]: { title: 'common.leaveRoom', description: 'common.leaveBookedRoomDes' },
};

interface LeaveRoomDialogProps {
  type: LeaveRoomType;
  onLeaveRoom: () => void;
}

/** Says what leaving costs, and asks whether the learner means it. */
export function LeaveRoomDialog({ type, onLeaveRoom }: LeaveRoomDialogProps) {
  const { hide } = useModal();
  const { USER_REQUEST_LOCK_TTL } = useAppConfiguration();
  const isOver = useRoom().currentState !== 'joined';
  const { title, description } = TEXTS[type];
  // However the lesson ends: nobody can leave it any more.
  useEffect(() => (isOver ? hide() : undefined), [hide, isOver]);

  const leave = () => {
    hide();
    onLeaveRoom();
  };
  return (
    <DialogCard>
      <DialogPicture icon="leaveroom" size={160} />
      <I18Text tx={title} size="lg" weight="bold" align="center" role="heading" />
      {description && (
        <I18Text
          tx={description}
          txOptions={{ time: lockTime(USER_REQUEST_LOCK_TTL) }}
          align="center"
          color={COLOR.gray[700]}
        />
      )}
      <MainButton tx="common.stayInRoom" onPress={hide} />
      <MainButton tx="common.leaveRoom" look="quiet" onPress={leave} />
    </DialogCard>
  );
}
