import type { GroupMember } from '@/core/model/communityRoom';
import { RoleMemberT } from '@/core/model/communityRoomEnums';

interface Room {
  speakers: readonly GroupMember[];
  ownerId: number;
  /** In the voice channel. */
  isIn: (userId: number) => boolean;
  /** With the camera on. */
  isSeen: (userId: number) => boolean;
}

interface Stage {
  /** Only while the camera is on: then the host has the large picture. */
  host?: GroupMember;
  others: GroupMember[];
}

/** The order of the stage: the host, then those with a camera, then the other voices. Admins come first among them. */
export function stageOf({ speakers, ownerId, isIn, isSeen }: Room): Stage {
  const place = ({ userId, role }: GroupMember): number => {
    if (role === RoleMemberT.OWNER) return 0;
    if (!isIn(userId)) return 5;
    return (isSeen(userId) ? 1 : 3) + (role === RoleMemberT.ADMIN ? 0 : 1);
  };
  const members = speakers.filter(
    ({ userId }, index) => speakers.findIndex((speaker) => speaker.userId === userId) === index,
  );
  const host = members.find(({ userId }) => userId === ownerId && isIn(userId) && isSeen(userId));
  return {
    host,
    others: members.filter((member) => member !== host).sort((a, b) => place(a) - place(b)),
  };
}
