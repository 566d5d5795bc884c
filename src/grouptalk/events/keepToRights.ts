import { store } from '@/core/store/store';

import type { GroupVoice } from '../media/GroupVoice';
import { rolesOf } from '../roles';

/**
 * Closes microphone and camera when the learner loses the right to use them, however that became known: their buttons
 * go at the same moment. Returns what ends this.
 */
export function keepToRights(voice: Pick<GroupVoice, 'toggleAudio' | 'toggleVideo'>): () => void {
  let wasListening = false;
  let hadCamera = false;
  const follow = () => {
    const { isAudience, isHost, isAllowCamera } = rolesOf(store.getState());
    const hasCamera = isHost || isAllowCamera;
    const isSilenced = isAudience && !wasListening;
    const isHidden = isSilenced || (hadCamera && !hasCamera);
    wasListening = isAudience;
    hadCamera = hasCamera;
    if (isHidden) void voice.toggleVideo(false);
    if (isSilenced) void voice.toggleAudio(false);
  };
  follow();
  return store.subscribe(follow);
}
