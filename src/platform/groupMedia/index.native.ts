import { createElement } from 'react';

import '../liveKit';
import { EngineEvents } from '../media/EngineEvents';
import { videoViewOf } from '../media/webRtc/VideoView';
import { WebRtcEngine } from '../media/webRtc/WebRtcEngine';
import { restarting } from '../restart/restarting';
import { directMedia, GOES_ON_FOR_MS } from './directMedia';
import { groupVideoOf } from './phone/GroupVideo';
import { RoomMedia } from './phone/RoomMedia';
import { placeOf } from './placeOf';
import { GROUP_LOOK, type GroupMedia, type GroupVideo as View } from './types';

const events = new EngineEvents();

const liveKit = new RoomMedia(events);
const server = { media: liveKit as GroupMedia, View: groupVideoOf(liveKit) };

const engine = new WebRtcEngine({ patience: GOES_ON_FOR_MS, events });
const direct = { media: directMedia(engine), View: videoViewOf(engine, GROUP_LOOK) };

let voices = server;

// Android would go on with the talk, and the next scripts couldn't end it.
restarting.listen(() => voices.media.leave());

/** The one voice and video of group rooms, apart from that of lessons. */
export const $groupMedia: GroupMedia = {
  join(credential) {
    voices.media.leave();
    // LiveKit's own tokens name the room otherwise: this one comes from the local service, which has no such server.
    voices = placeOf(credential.token) ? direct : server;
    return voices.media.join(credential);
  },
  leave: () => voices.media.leave(),
  enableMicrophone: (enabled) => voices.media.enableMicrophone(enabled),
  enableCamera: (enabled) => voices.media.enableCamera(enabled),
  on: events.on,
};

export const GroupVideo: View = (props) => createElement(voices.View, props);
