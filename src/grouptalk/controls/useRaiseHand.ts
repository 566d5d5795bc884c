import { isDeclined } from '@/core/http';
import { $toash } from '@/core/notices';
import { raiseHandCreateAction } from '@/core/store/groupTalk/actions';
import { store } from '@/core/store/store';
import { useTask } from '@/core/useTask';
import { track } from '@/shell/tracking';

import { rolesOf } from '../roles';
import { voice } from '../services';
import { GROUP_TALK_EVENTS } from '../trackedEvents';

async function raiseHand(): Promise<void> {
  const community_room_id = rolesOf(store.getState()).communityRoomId;
  if (!community_room_id) return;
  const isMuted = voice.isMuted.get();
  try {
    const { message } = await store.dispatch(raiseHandCreateAction(community_room_id)).unwrap();
    if (message) $toash.show({ type: 'success', text1: message });
  } catch (error) {
    if (!isDeclined(error)) throw error;
  }
  track(GROUP_TALK_EVENTS.RAISE_HAND, { community_room_id, isMuted });
}

/** Asks to speak. The store tells refusals and failures. */
export const useRaiseHand = () => useTask(raiseHand, () => undefined);
