import { useEffect, useRef, useState } from 'react';

import { $notifier } from '@/core/notices';
import { $t } from '@/i18n';
import { $router, onPageChange } from '@/shell/router';
import { closeSupport } from '@/shell/support';

import { RoomSheet, type RoomSheetRef } from '../sheets/RoomSheet';
import { fetchDetailRoom, useGetDetailRoom } from '../useGetDetailRoom';

/** So long a room needn't be fetched again: links are often pressed more than once. */
const FRESH_FOR_MS = 60_000;

interface JoinCommunityRoomViewProps {
  /** A new one for every link that is opened, also to the same room. */
  link: { roomId: string };
  isInRoom: () => boolean;
}

/** The room that a link leads to. */
export default function JoinCommunityRoomView({ link, isInRoom }: JoinCommunityRoomViewProps) {
  const sheet = useRef<RoomSheetRef>(null);
  const [roomId, setRoomId] = useState('');
  const last = useRef('');
  const { data: room } = useGetDetailRoom(roomId, FRESH_FOR_MS);

  useEffect(() => {
    let isCurrent = true;
    const show = async () => {
      // Any other room may have been kept from before a restart of the app, and have started since.
      const staleTime = link.roomId === last.current ? FRESH_FOR_MS : 0;
      last.current = link.roomId;
      const found = await fetchDetailRoom(link.roomId, staleTime).catch(() => undefined);
      if (!isCurrent || isInRoom()) return;
      if (found) {
        setRoomId(link.roomId);
        sheet.current?.present();
      } else {
        $notifier.error($t('groupTalk.expiredShareLink'));
        sheet.current?.dismiss();
      }
    };
    void show();
    return () => void (isCurrent = false);
  }, [link, isInRoom]);

  // The sheet stays above whatever page opens. When a call leads into a lesson, it has to go.
  useEffect(() => onPageChange(() => isInRoom() && sheet.current?.dismiss()), [isInRoom]);

  // The lobby opens the room's page. The support chat would cover it, if the link was pressed there.
  const follow = () => {
    closeSupport();
    $router.navigate('GroupTalkScreen');
  };
  return <RoomSheet ref={sheet} room={room ?? undefined} shareLink={room?.shareLink} onJoined={follow} />;
}
