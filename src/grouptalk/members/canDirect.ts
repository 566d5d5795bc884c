import type { GroupMember } from '@/core/model/communityRoom';
import { RoleMemberT } from '@/core/model/communityRoomEnums';
import type { RootState } from '@/core/store/store';

import { rolesOf } from '../roles';

/** Whether the learner decides what somebody in the room may do. Nobody decides about those who have left. */
export function canDirect(state: Pick<RootState, 'groupTalk' | 'USER'>, userId: number): boolean {
  const { userId: me, isHost, isAdmin } = rolesOf(state);
  const { speakers, audiences } = state.groupTalk;
  const isMeant = (member: GroupMember) => member.userId === userId;
  const speaker = speakers.find(isMeant);
  if (userId === me || !(speaker ?? audiences.find(isMeant))) return false;
  // A listener may have been an admin before, and still have that role.
  return isHost || (isAdmin && (!speaker || speaker.role === RoleMemberT.USER));
}
