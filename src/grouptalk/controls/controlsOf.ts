import type { RootState } from '@/core/store/store';

import { rolesOf } from '../roles';

interface Controls {
  hasMicrophone: boolean;
  hasCamera: boolean;
  hasHand: boolean;
  /** The hand of who leads the room opens those of the others. */
  leads: boolean;
  /** Raised by others: those who lead have to know. */
  hands: number;
}

/** What a member finds in the room's bar. */
export function controlsOf(state: Pick<RootState, 'groupTalk' | 'USER'>): Controls {
  const { isHost, isAdmin, isSpeaker, isAllowCamera, currentRoom } = rolesOf(state);
  const { listRaiseHandRequest, memberRaiseHand } = state.groupTalk;
  const leads = isHost || isAdmin;
  return {
    hasMicrophone: isHost || isSpeaker,
    hasCamera: isHost || isAllowCamera,
    hasHand: isHost || currentRoom?.allowRaise === true,
    leads,
    hands: leads ? listRaiseHandRequest.length || memberRaiseHand.length : 0,
  };
}
