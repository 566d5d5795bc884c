import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { FriendStatusModal } from '@/chat';
import { RoomStickerProvider } from '@/room';
import { ROOM_TYPE } from '@/shell/router';

import { ControlRoom } from '../controls/ControlRoom';
import { ModalListRaiseHand } from '../members/ModalListRaiseHand';
import { ModalSetPermission } from '../members/ModalSetPermission';
import { ListUserInRoom } from '../stage/ListUserInRoom';
import { RoomStage } from '../stage/RoomStage';
import { ModalChatInRoom } from './ModalChatInRoom';

interface UserJoinedProps {
  roomId: string;
  handleChangeTopic: () => void;
}

/** The room with everybody in it. Its controls ask for the sheets by events. */
export const UserJoined = memo(function UserJoined({ roomId, handleChangeTopic }: UserJoinedProps) {
  return (
    <View style={styles.body}>
      <RoomStage handleChangeTopic={handleChangeTopic} />
      <RoomStickerProvider type={ROOM_TYPE.COMMUNITY_ROOM} roomId={roomId}>
        <ControlRoom />
      </RoomStickerProvider>
      <ListUserInRoom />
      <ModalListRaiseHand />
      <ModalSetPermission />
      <ModalChatInRoom />
      <FriendStatusModal type="room_talk" />
    </View>
  );
});

const styles = StyleSheet.create({
  body: { flex: 1 },
});
