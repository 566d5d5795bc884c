import { setAudioModeAsync } from 'expo-audio';
import { createElement } from 'react';
import { Platform } from 'react-native';

import { agoraEngine } from './agora/agoraEngine';
import { AgoraView } from './agora/AgoraView';
import { EngineEvents } from './EngineEvents';
import type { MediaEngine, VideoView as View } from './types';
import { directVoice } from './webRtc/directVoice';

export * from './types';

/** The local service's id. It has no cloud for voices, and a phone speaks to the others as a browser does. */
const LOCAL = 'local';

// Sounds ignore the silent switch. Asked for any later, this could take an iPhone's microphone from a lesson. Android
// plays them anyway, and would turn on the loudspeaker: also when a push starts the app while somebody is on the phone.
if (Platform.OS === 'ios') setAudioModeAsync({ playsInSilentMode: true }).catch(() => undefined);

interface Voice {
  engine: MediaEngine;
  View: View;
}

const events = new EngineEvents();
const cloud: Voice = { engine: agoraEngine(events), View: AgoraView };
let direct: Voice | undefined;
let voice = cloud;

/** The one voice and video engine. */
export const $agora: MediaEngine = {
  initialize(appId) {
    voice = appId === LOCAL ? (direct ??= directVoice(events)) : cloud;
    return voice.engine.initialize(appId);
  },
  prepareAudio: () => voice.engine.prepareAudio(),
  joinChannel: (credential) => voice.engine.joinChannel(credential),
  leaveChannel: () => voice.engine.leaveChannel(),
  enableVideo: () => voice.engine.enableVideo(),
  disableVideo: () => voice.engine.disableVideo(),
  enableAudio: () => voice.engine.enableAudio(),
  enableLocalAudio: (enabled) => voice.engine.enableLocalAudio(enabled),
  enableLocalVideo: (enabled) => voice.engine.enableLocalVideo(enabled),
  muteLocalVideoStream: (muted) => voice.engine.muteLocalVideoStream(muted),
  on: events.on,
};

export const VideoView: View = (props) => createElement(voice.View, props);
