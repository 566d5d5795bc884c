import { videoViewOf } from '../media/browser/VideoView';
import { WebRtcEngine } from '../media/browser/WebRtcEngine';
import { ENGINE_RESULT } from '../media/types';
import { placeOf } from './placeOf';
import type { GroupMedia, GroupVideo as View } from './types';

/** Milliseconds. The talk goes on without the service for so long. */
const PATIENCE = 30_000;

const engine = new WebRtcEngine(PATIENCE);

// The others need not wait until the service gives up a closed window. A browser can bring it back, then without voices.
window.addEventListener('pagehide', () => engine.isJoined && engine.fail());

/** The one voice and video of group rooms, apart from that of lessons. */
export const $groupMedia: GroupMedia = {
  async join({ url, token }) {
    engine.leaveChannel();
    const place = placeOf(token);
    if (!place) return false;
    // Who only listens now may be asked to speak later: that needs no new negotiation then.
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
