import { useEffect, useState } from 'react';

import { useAppSelector } from '@/core/store/store';
import { lazyView } from '@/ui/lazyView';

import { leaveRequests } from './entrance/leaveRequests';
import { GroupTalkLinkingHandler } from './links/GroupTalkLinkingHandler';

const AfterRoom = lazyView(() => import('./leaving/AfterRoom'));

/** What group talk shows above all pages: the room that a link leads to, and what is to be said after a room. */
export function GroupTalkHost({ isInLesson }: { isInLesson: () => boolean }) {
  const isInRoom = useAppSelector(({ groupTalk }) => groupTalk.infoRoom !== undefined);
  const [wasInRoom, setWasInRoom] = useState(isInRoom);
  if (isInRoom && !wasInRoom) setWasInRoom(true);
  // A room may have been left without a network just before the app was closed.
  useEffect(() => leaveRequests.send(), []);
  return (
    <>
      <GroupTalkLinkingHandler isInLesson={isInLesson} />
      {wasInRoom && <AfterRoom />}
    </>
  );
}
