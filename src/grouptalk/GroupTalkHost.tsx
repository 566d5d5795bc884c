import { useEffect, useState } from 'react';

import { useAppSelector } from '@/core/store/store';
import { lazyView } from '@/ui/lazyView';

import { farewells } from './entrance/farewells';
import { GroupTalkLinkingHandler } from './links/GroupTalkLinkingHandler';

const AfterRoom = lazyView(() => import('./leaving/AfterRoom'));

/** What group rooms show over all pages: those that links lead to, and what is to be said after a visit. */
export function GroupTalkHost({ isInLesson }: { isInLesson: () => boolean }) {
  const isInRoom = useAppSelector(({ groupTalk }) => groupTalk.infoRoom !== undefined);
  const [wasInRoom, setWasInRoom] = useState(isInRoom);
  if (isInRoom && !wasInRoom) setWasInRoom(true);
  // The app may have been closed before the service heard of them.
  useEffect(() => farewells.send(), []);
  return (
    <>
      <GroupTalkLinkingHandler isInLesson={isInLesson} />
      {wasInRoom && <AfterRoom />}
    </>
  );
}
