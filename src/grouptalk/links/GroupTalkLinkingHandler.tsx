import { useEffect, useState } from 'react';

import { store } from '@/core/store/store';
import { groupRoomOf } from '@/shell/links/groupRoomOf';
import { onIncomingLink } from '@/shell/links/incomingLinks';
import { $router } from '@/shell/router';
import { lazyView } from '@/ui/lazyView';

const JoinCommunityRoomView = lazyView(() => import('./JoinCommunityRoomView'));

interface GroupTalkLinkingHandlerProps {
  isInLesson: () => boolean;
}

/** Follows links to group rooms and to the lobby. In a room or a lesson they do nothing. */
export function GroupTalkLinkingHandler({ isInLesson }: GroupTalkLinkingHandlerProps) {
  const [link, setLink] = useState<{ roomId: string }>();
  const [isInRoom] = useState(() => () => isInLesson() || store.getState().groupTalk.infoRoom !== undefined);
  useEffect(
    () =>
      onIncomingLink((address) => {
        const roomId = groupRoomOf(address);
        if (roomId === undefined || isInRoom()) return;
        if (roomId) setLink({ roomId });
        else $router.navigate('GroupTalkScreen');
      }),
    [isInRoom],
  );
  return link && <JoinCommunityRoomView link={link} isInRoom={isInRoom} />;
}
