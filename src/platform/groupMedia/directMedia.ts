import { ENGINE_RESULT } from '../media/types';
import type { WebRtcEngine } from '../media/webRtc/WebRtcEngine';
import { placeOf } from './placeOf';
import type { GroupMedia } from './types';

/** So long the talk goes on without the service. */
export const GOES_ON_FOR_MS = 30_000;

/** A group room whose members are connected with each other, without a server for their voices. */
export const directMedia = (engine: WebRtcEngine): GroupMedia => ({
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
});
