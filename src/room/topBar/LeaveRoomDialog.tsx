import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppConfiguration } from '@/core/store/accessors';
import type { TranslationKey } from '@/i18n';
import { useRoom } from '@/realtime';
import { DialogCard } from '@/realtime/dialogs/DialogCard';
import { DialogPicture } from '@/realtime/dialogs/DialogPicture';
import { useModal } from '@/shell/modal';
import { I18Text, MainButton } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useIsWide } from '@/ui/layout/useIsWide';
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
  const isWide = useIsWide();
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
      <View style={[styles.ways, isWide && styles.beside]}>
        <MainButton tx="common.stayInRoom" onPress={hide} style={isWide && styles.half} />
        <MainButton tx="common.leaveRoom" look="quiet" onPress={leave} style={isWide && styles.half} />
      </View>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  ways: { alignSelf: 'stretch', gap: SPACE.blocks },
  // A phone that lies is too low for two rows.
  beside: { flexDirection: 'row' },
  half: { flex: 1 },
});
