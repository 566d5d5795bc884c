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
  /** While the host is seen: on the large picture, and not among the others. */
  host?: GroupMember;
  others: GroupMember[];
}

/** Who stands where: the host first, then whom one sees, then whom one can hear; admins lead each of these groups. */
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
