import { View } from 'react-native';

import { FriendStatusModal } from '@/chat';
import { ROOM_TYPE } from '@/shell/router';
import { RoomStickerProvider } from '@/room';

import { ControlRoom } from '../controls/ControlRoom';
import { ModalListRaiseHand } from '../members/ModalListRaiseHand';
import { ModalSetPermission } from '../members/ModalSetPermission';
import { useGroupTalkSelectors } from '../roles';
import { ListUserInRoom } from '../stage/ListUserInRoom';
import { RoomStage } from '../stage/RoomStage';
import { ModalChatInRoom } from './ModalChatInRoom';

/** The room with everybody in it. */
export function UserJoined() {
  const { communityRoomId } = useGroupTalkSelectors();
  return (
    <View style={{ flex: 1 }}>
      <RoomStage handleChangeTopic={() => undefined} />
      <RoomStickerProvider type={ROOM_TYPE.COMMUNITY_ROOM} roomId={communityRoomId}>
        <ControlRoom />
      </RoomStickerProvider>
      <ListUserInRoom />
      <ModalListRaiseHand />
      <ModalSetPermission />
      <ModalChatInRoom />
      <FriendStatusModal type="room_talk" />
    </View>
  );
}
