import { videoViewOf } from '../media/webRtc/VideoView';
import { WebRtcEngine } from '../media/webRtc/WebRtcEngine';
import { directMedia, GOES_ON_FOR_MS } from './directMedia';
import { GROUP_LOOK, type GroupMedia, type GroupVideo as View } from './types';

const engine = new WebRtcEngine({ patience: GOES_ON_FOR_MS });

// A closed window leaves at once, and the others needn't wait until the service misses it. If the browser brings the
// page back, it shows that the voices are gone.
window.addEventListener('pagehide', () => engine.isJoined && engine.fail());

/** The one voice and video of group rooms, apart from that of lessons. */
export const $groupMedia: GroupMedia = directMedia(engine);

export const GroupVideo: View = videoViewOf(engine, GROUP_LOOK);
