import { videoViewOf } from '../media/browser/VideoView';
import { WebRtcEngine } from '../media/browser/WebRtcEngine';
import { ENGINE_RESULT } from '../media/types';
import { placeOf } from './placeOf';
import type { GroupMedia, GroupVideo as View } from './types';

/** So long the talk goes on without the service. */
const GOES_ON_FOR_MS = 30_000;

const engine = new WebRtcEngine(GOES_ON_FOR_MS);

// A closed window leaves at once, and the others needn't wait until the service misses it. If the browser brings the
// page back, it shows that the voices are gone.
window.addEventListener('pagehide', () => engine.isJoined && engine.fail());

/** The one voice and video of group rooms, apart from that of lessons. */
export const $groupMedia: GroupMedia = {
  async join({ url, token }) {
    engine.leaveChannel();
    const place = placeOf(token);
    if (!place) return false;
    // Also for those who only listen: they can speak later without new connections.
    const result = await engine.joinChannel({ ...place, token, speaks: true }, url);
    return result === ENGINE_RESULT.OK;
  },
  leave: () => engine.leaveChannel(),
  async enableMicrophone(enabled) {
    if (!enabled) engine.disableAudio();
    else if (engine.isJoined) await engine.enableAudio();
    return engine.sending.audio;
  },
  async enableCamera(enabled) {
    if (engine.isJoined || !enabled) await engine.enableLocalVideo(enabled);
    return engine.sending.video;
  },
  on: engine.on,
};

export const GroupVideo: View = videoViewOf(engine, { objectFit: 'contain', isMirrored: () => true });
