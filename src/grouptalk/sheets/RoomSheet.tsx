import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { GroupRoom } from '@/core/model/communityRoom';
import { TypeCommunityRoomT } from '@/core/model/communityRoomEnums';
import { useChild } from '@/core/store/accessors';
import { useTask } from '@/core/useTask';
import { BottomSheet, type BottomSheetRef, CloseButton, MainButton } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useIsLow } from '@/ui/layout/useIsLow';

import { joinRoom } from '../entrance/entrance';
import { PasswordSheet, type PasswordSheetRef } from './PasswordSheet';
import { RoomActions } from './RoomActions';
import { RoomSummary } from './RoomSummary';
import { waysIn } from './waysIn';

export type RoomSheetRef = Pick<BottomSheetRef, 'present' | 'dismiss'>;

interface RoomSheetProps {
  ref: Ref<RoomSheetRef>;
  /** Missing until it has been fetched. */
  room?: GroupRoom;
  /** Comes with the room's detail. */
  shareLink?: string;
  /** The learner is in the room now. */
  onJoined?: () => void;
}

/** One room: what it is about, a link for friends, and the way in. */
export function RoomSheet({ ref, room, shareLink, onJoined }: RoomSheetProps) {
  const sheet = useRef<BottomSheetRef>(null);
  const password = useRef<PasswordSheetRef>(null);
  const close = () => sheet.current?.dismiss();
  useImperativeHandle(ref, () => ({
    present: () => sheet.current?.present(),
    dismiss() {
      close();
      password.current?.dismiss();
    },
  }));

  const enter = async ({ id, type }: GroupRoom) => {
    const outcome = type === TypeCommunityRoomT.PRIVATE ? 'private' : await joinRoom(id);
    // The learner can try again from the open sheet.
    if (outcome === 'lost' || outcome === 'failed') return;
    close();
    if (outcome === 'private') password.current?.present(id);
    if (outcome === 'joined') onJoined?.();
  };
  return (
    <>
      <BottomSheet ref={sheet} hasHandle={false} label={room?.topicTitle}>
        {room && <Content room={room} shareLink={shareLink} enter={enter} />}
        <CloseButton onPress={close} style={styles.close} />
      </BottomSheet>
      <PasswordSheet ref={password} onJoined={onJoined} />
    </>
  );
}

interface ContentProps {
  room: GroupRoom;
  shareLink?: string;
  enter: (room: GroupRoom) => Promise<void>;
}

function Content({ room, shareLink, enter }: ContentProps) {
  const { button, canRemind = false } = waysIn(room, useChild()?.id);
  const { isBusy, run } = useTask(enter);
  return (
    <View style={[styles.content, useIsLow() && styles.low]}>
      <RoomSummary room={room} />
      <RoomActions room={room} shareLink={shareLink} canRemind={canRemind} />
      {button && (
        <MainButton
          label={button.label}
          look={button.isOwn ? 'blue' : 'primary'}
          isLoading={isBusy}
          onPress={() => void run(room)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACE.blocks, padding: SPACE.dialog, paddingTop: 18 },
  /** Keeps the button in sight in a low window. */
  low: { gap: 8, paddingVertical: 16 },
  close: { position: 'absolute', top: 16, end: 16 },
});
