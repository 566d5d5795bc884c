import { RoleMemberT } from '@/core/model/communityRoomEnums';
import { type RootState, useAppSelector } from '@/core/store/store';

const sameRoles = (a: Roles, b: Roles): boolean =>
  (Object.keys(a) as (keyof Roles)[]).every((key) => Object.is(a[key], b[key]));

/** What the learner is in the group room, and what may be done there. */
export function rolesOf({ groupTalk, USER }: Pick<RootState, 'groupTalk' | 'USER'>) {
  const userId = USER.current?.id ?? -1;
  const { speakers, audiences, infoRoom } = groupTalk;
  const currentRoom = infoRoom?.room;
  const communityRoomId = currentRoom?.id ?? '';
  const ownerId = currentRoom?.ownerId ?? -1;
  const me = speakers.find((speaker) => speaker.userId === userId);
  return {
    userId,
    currentRoom,
    communityRoomId,
    ownerId,
    isHost: userId !== -1 && ownerId === userId,
    isAdmin: me?.role === RoleMemberT.ADMIN,
    isSpeaker: me !== undefined,
    isAudience: audiences.some((listener) => listener.userId === userId),
    isAllowCamera: me?.allowCamera ?? false,
  };
}

export type Roles = ReturnType<typeof rolesOf>;

export const useGroupTalkSelectors = (): Roles => useAppSelector(rolesOf, sameRoles);
