import { useEffect, useRef, useState } from 'react';

import { EVENT_EMITTER } from '@/core/events';
import { findRoom } from '@/core/store/groupTalk/state';
import { useAppSelector } from '@/core/store/store';
import { useLast } from '@/ui/motion';

import { useGetDetailRoom } from '../useGetDetailRoom';
import { RoomSheet, type RoomSheetRef } from './RoomSheet';

/** A listed room, to share and to enter. `EVENT_EMITTER.OPEN_MODAL_SHARE_ROOM_GROUP_TALK` opens it. */
export function ModalShare() {
  const sheet = useRef<RoomSheetRef>(null);
  const [roomId, setRoomId] = useState('');
  const listed = useAppSelector(({ groupTalk }) => findRoom(groupTalk, roomId));
  // When the room ends, it leaves the list. The open sheet goes on showing it.
  const room = useLast(listed);
  const { data } = useGetDetailRoom(roomId);
  useEffect(
    () =>
      EVENT_EMITTER.OPEN_MODAL_SHARE_ROOM_GROUP_TALK.listen((id) => {
        setRoomId(id);
        sheet.current?.present();
      }),
    [],
  );
  return <RoomSheet ref={sheet} room={room} shareLink={data?.shareLink} />;
}
