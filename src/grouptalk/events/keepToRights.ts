import type { store as appStore } from '@/core/store/store';

import type { LiveKitService } from '../media/LiveKitService';
import { rolesOf } from '../roles';

/**
 * However the learner has lost the right to be heard or seen, it ends: the buttons for it have gone, too. Returns the
 * end.
 */
export function keepToRights(
  store: Pick<typeof appStore, 'getState' | 'subscribe'>,
  voice: Pick<LiveKitService, 'toggleAudio' | 'toggleVideo'>,
): () => void {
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
