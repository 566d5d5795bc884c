import { EVENT_EMITTER } from '@/core/events';
import type { GroupMember } from '@/core/model/communityRoom';
import { RoleMemberT } from '@/core/model/communityRoomEnums';
import { store } from '@/core/store/store';

import { type Roles, rolesOf } from '../roles';

/** Whether the learner decides what this member may do. Everybody else is somebody to get to know. */
export const canDirect = (
  { userId, role }: Pick<GroupMember, 'userId' | 'role'>,
  isListener: boolean,
  me: Pick<Roles, 'userId' | 'isHost' | 'isAdmin'>,
): boolean => (me.isHost && userId !== me.userId) || (me.isAdmin && (isListener || role === RoleMemberT.USER));

/** The sheet with a member's rights, or their profile. */
export function openMember(member: GroupMember, isListener = false): void {
  if (canDirect(member, isListener, rolesOf(store.getState()))) EVENT_EMITTER.OPEN_MODAL_SET_PERMISSION.emit(member);
  else EVENT_EMITTER.OPEN_MODAL_INFO_USER.emit(member.userId);
}
