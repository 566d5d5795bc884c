import '../../liveKit';
import { RTCAudioSession } from '@livekit/react-native-webrtc';
import { Platform } from 'react-native';
import RNCallKeep from 'react-native-callkeep';

import { restarting } from '../../restart/restarting';
import type { EngineEvents } from '../EngineEvents';
import { LESSON_LOOK } from '../types';
import { videoViewOf } from './VideoView';
import { WebRtcEngine } from './WebRtcEngine';

/** A phone's voice and picture without a cloud between. */
export function directVoice(events: EngineEvents) {
  if (Platform.OS === 'ios') {
    // The system opens and closes the sound of an answered call.
    RNCallKeep.addEventListener('didActivateAudioSession', () => RTCAudioSession.audioSessionDidActivate());
    RNCallKeep.addEventListener('didDeactivateAudioSession', () => RTCAudioSession.audioSessionDidDeactivate());
  }
  const engine = new WebRtcEngine({ events });
  // Android would go on with the talk, and the next scripts couldn't end it.
  restarting.listen(() => engine.leaveChannel());
  return { engine, View: videoViewOf(engine, LESSON_LOOK) };
}
