import { EVENT_EMITTER } from '@/core/events';
import type { GroupMember } from '@/core/model/communityRoom';
import { RoleMemberT } from '@/core/model/communityRoomEnums';
import { type RootState, store } from '@/core/store/store';

import { type Roles, rolesOf } from '../roles';

/** Whether the learner decides what this member may do. Everybody else is somebody to get to know. */
export const canDirect = (
  { userId, role }: Pick<GroupMember, 'userId' | 'role'>,
  isListener: boolean,
  me: Pick<Roles, 'userId' | 'isHost' | 'isAdmin'>,
): boolean => (me.isHost && userId !== me.userId) || (me.isAdmin && (isListener || role === RoleMemberT.USER));

/** Whether the learner decides about somebody now: the one may have left since, the other may lead no longer. */
export function directs(state: Pick<RootState, 'groupTalk' | 'USER'>, userId: number): boolean {
  const find = (members: readonly GroupMember[]) => members.find((member) => member.userId === userId);
  const speaker = find(state.groupTalk.speakers);
  const member = speaker ?? find(state.groupTalk.audiences);
  return member !== undefined && canDirect(member, !speaker, rolesOf(state));
}

/** The sheet with a member's rights, or their profile. */
export function openMember(member: GroupMember, isListener = false): void {
  if (canDirect(member, isListener, rolesOf(store.getState()))) EVENT_EMITTER.OPEN_MODAL_SET_PERMISSION.emit(member);
  else EVENT_EMITTER.OPEN_MODAL_INFO_USER.emit(member.userId);
}
