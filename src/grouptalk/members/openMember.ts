import { EVENT_EMITTER } from '@/core/events';
import type { GroupMember } from '@/core/model/communityRoom';
import { store } from '@/core/store/store';

import { canDirect } from './canDirect';

/** Opens what the learner can decide about a member, or the member's profile. */
export function openMember(member: GroupMember): void {
  if (canDirect(store.getState(), member.userId)) EVENT_EMITTER.OPEN_MODAL_SET_PERMISSION.emit(member);
  else EVENT_EMITTER.OPEN_MODAL_INFO_USER.emit(member.userId);
}
