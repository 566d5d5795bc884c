import { shallowEqual } from 'react-redux';

import { RoleMemberT } from '@/core/model/communityRoomEnums';
import { type RootState, useAppSelector } from '@/core/store/store';

/** What the learner is in the group room, and what may be done there. */
export function rolesOf({ groupTalk, USER }: Pick<RootState, 'groupTalk' | 'USER'>) {
  const userId = USER.current?.id ?? -1;
  const { speakers, audiences, infoRoom } = groupTalk;
  const currentRoom = infoRoom?.room;
  const ownerId = currentRoom?.ownerId ?? -1;
  const me = speakers.find((speaker) => speaker.userId === userId);
  const isHost = userId !== -1 && ownerId === userId;
  const isAdmin = me?.role === RoleMemberT.ADMIN;
  return {
    userId,
    currentRoom,
    communityRoomId: currentRoom?.id ?? '',
    ownerId,
    isHost,
    isAdmin,
    /** Sees raised hands, and decides about others. */
    isLeading: isHost || isAdmin,
    isSpeaker: me !== undefined,
    isAudience: audiences.some((listener) => listener.userId === userId),
    isAllowCamera: me?.allowCamera ?? false,
  };
}

export const useGroupTalkSelectors = () => useAppSelector(rolesOf, shallowEqual);
