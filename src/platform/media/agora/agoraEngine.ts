import createAgoraRtcEngine, {
  ChannelProfileType,
  ClientRoleType,
  ConnectionChangedReasonType,
  ConnectionStateType,
} from 'react-native-agora';

import { restarting } from '../../restart/restarting';
import type { EngineEvents } from '../EngineEvents';
import { hasMicrophone } from '../hasMicrophone';
import { ENGINE_RESULT, type MediaEngine } from '../types';

const TELLS_VOLUMES_EVERY_MS = 200;
const VOLUME_SMOOTHING = 5;
const PICTURE = { dimensions: { width: 320, height: 240 } };

const engine = createAgoraRtcEngine();
let isSpeaker = true;

// Android would keep it, and the next scripts' engine would hear of nothing.
restarting.listen(() => engine.release());

/** The engine takes listeners only once it is initialised. */
function listen(events: EngineEvents): void {
  engine.removeAllListeners();
  engine.addListener('onRemoteVideoStateChanged', (_, uid, state) =>
    events.tell('onRemoteVideoStateChanged', { uid, state }),
  );
  engine.addListener('onVideoPublishStateChanged', (_source, _channel, _before, state) =>
    events.tell('onVideoPublishStateChanged', { state }),
  );
  engine.addListener('onAudioVolumeIndication', (_, speakers) =>
    events.tell('onAudioVolumeIndication', {
      speakers: speakers.map(({ uid = 0, volume = 0 }) => ({ uid, volume })),
    }),
  );
  engine.addListener('onUserMuteAudio', (_, uid, muted) => events.tell('onUserMuteAudio', { uid, muted }));
  engine.addListener('onUserOffline', (_, uid) => events.tell('onUserOffline', { uid }));
  engine.addListener('onNetworkQuality', (_, uid, txQuality, rxQuality) =>
    events.tell('onNetworkQuality', { uid, txQuality, rxQuality }),
  );
  engine.addListener('onConnectionStateChanged', (_, state, reason) => {
    if (state !== ConnectionStateType.ConnectionStateFailed) return;
    const isElsewhere = reason === ConnectionChangedReasonType.ConnectionChangedSameUidLogin;
    events.tell('onConnectionFailed', { isElsewhere });
  });
}

/** The vendor's engine, which speaks through its cloud. */
export const agoraEngine = (events: EngineEvents): MediaEngine => ({
  initialize(appId) {
    const result = engine.initialize({
      appId,
      channelProfile: ChannelProfileType.ChannelProfileLiveBroadcasting,
    });
    if (result >= 0) listen(events);
    return result;
  },
  // The vendor's engine opens the microphone fast enough while it joins.
  prepareAudio: () => undefined,
  async joinChannel({ token, channel, uid, speaks }) {
    isSpeaker = speaks;
    const clientRoleType = speaks ? ClientRoleType.ClientRoleBroadcaster : ClientRoleType.ClientRoleAudience;
    const result = engine.joinChannel(token, channel, uid, { clientRoleType });
    if (result >= 0) {
      engine.setVideoEncoderConfiguration(PICTURE);
      engine.enableAudioVolumeIndication(TELLS_VOLUMES_EVERY_MS, VOLUME_SMOOTHING, true);
    }
    return result;
  },
  leaveChannel: () => void engine.leaveChannel(),
  enableVideo() {
    engine.enableVideo();
    // The vendor's engine opens the camera with it, and everybody in the channel would see the learner.
    engine.enableLocalVideo(false);
  },
  disableVideo() {
    engine.stopPreview();
    engine.disableVideo();
  },
  async enableAudio() {
    // The vendor's engine says nothing of a refused microphone.
    if (isSpeaker && !(await hasMicrophone())) return ENGINE_RESULT.FAILED;
    const result = engine.enableAudio();
    if (result >= 0) engine.setDefaultAudioRouteToSpeakerphone(true);
    return result;
  },
  enableLocalAudio: (enabled) => void engine.enableLocalAudio(enabled),
  enableLocalVideo(enabled) {
    engine.enableLocalVideo(enabled);
    if (enabled) engine.startPreview();
    else engine.stopPreview();
  },
  muteLocalVideoStream(muted) {
    engine.muteLocalVideoStream(muted);
    // A camera that was closed once is not sent again by itself.
    engine.updateChannelMediaOptions({ publishCameraTrack: !muted });
  },
  on: events.on,
});
