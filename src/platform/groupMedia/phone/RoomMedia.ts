import { ConnectionQuality, DisconnectReason, Room, RoomEvent, Track } from 'livekit-client';

import type { EngineEvents } from '../../media/EngineEvents';
import { REMOTE_VIDEO_STATE, VIDEO_PUBLISH_STATE } from '../../media/types';
import { volumeOf } from '../../media/volumeOf';
import { openSound } from '../../media/webRtc/openSound';
import { Signal } from '../../Signal';
import type { GroupCredential, GroupMedia } from '../types';
import { Device } from './Device';

const OPTIONS = {
  adaptiveStream: { pixelDensity: 'screen' },
  videoCaptureDefaults: { facingMode: 'user' },
  publishDefaults: { simulcast: false },
} as const;

const QUALITY: Record<ConnectionQuality, number> = {
  [ConnectionQuality.Unknown]: 0,
  [ConnectionQuality.Excellent]: 1,
  [ConnectionQuality.Good]: 2,
  [ConnectionQuality.Poor]: 4,
  [ConnectionQuality.Lost]: 6,
};

/** After any of these events other people may be inside, heard or seen. */
const CHANGES = [
  RoomEvent.ParticipantConnected,
  RoomEvent.ParticipantDisconnected,
  RoomEvent.Reconnected,
  RoomEvent.TrackPublished,
  RoomEvent.TrackUnpublished,
  RoomEvent.TrackSubscribed,
  RoomEvent.TrackUnsubscribed,
  RoomEvent.TrackMuted,
  RoomEvent.TrackUnmuted,
  RoomEvent.LocalTrackPublished,
  RoomEvent.LocalTrackUnpublished,
] as const;

interface Joined {
  room: Room;
  microphone: Device;
  camera: Device;
}

/** The voice and video of group rooms by LiveKit, where everybody's identity is their user id. */
export class RoomMedia implements GroupMedia {
  private events: EngineEvents;
  /** Also while it is being joined. */
  private room: Room | undefined;
  private joined: Joined | undefined;
  private members = new Set<number>();
  private picturesChanged = new Signal();
  private closeSound: () => void = () => undefined;

  on: GroupMedia['on'];

  constructor(events: EngineEvents) {
    this.events = events;
    this.on = events.on;
  }

  async join({ url, token }: GroupCredential): Promise<boolean> {
    this.leave();
    const room = new Room(OPTIONS);
    this.room = room;
    try {
      this.closeSound = openSound();
      await room.connect(url, token, { autoSubscribe: true });
    } catch (error) {
      if (this.room !== room) return false;
      console.warn('Error connecting to room:', error);
      this.leave();
    }
    if (this.room !== room) return false;
    this.enter(room);
    return true;
  }

  leave(): void {
    const { room, joined } = this;
    if (!room) return;
    this.room = this.joined = undefined;
    void joined?.microphone.turn(false);
    void joined?.camera.turn(false);
    void room.disconnect();
    this.closeSound();
    this.follow();
  }

  enableMicrophone = async (enabled: boolean) => (await this.joined?.microphone.turn(enabled)) ?? false;

  enableCamera = async (enabled: boolean) => (await this.joined?.camera.turn(enabled)) ?? false;

  /** A member's camera, as LiveKit's view wants it; 0 is the learner's own. */
  cameraOf(uid: number) {
    const participant = uid === 0 ? this.room?.localParticipant : this.room?.remoteParticipants.get(String(uid));
    const publication = participant?.getTrackPublication(Track.Source.Camera);
    return participant && publication && { participant, publication, source: Track.Source.Camera };
  }

  onPictures = (listener: () => void): (() => void) => this.picturesChanged.listen(listener);

  private enter(room: Room): void {
    const { localParticipant: me } = room;
    this.joined = {
      room,
      microphone: new Device(me, Track.Source.Microphone, 'audio'),
      camera: new Device(me, Track.Source.Camera, 'video'),
    };
    for (const change of CHANGES) room.on(change, () => this.room === room && this.follow());
    room.on(RoomEvent.ActiveSpeakersChanged, () => this.tellVolumes(room));
    room.on(RoomEvent.Reconnecting, () => {
      this.tellQuality(ConnectionQuality.Lost);
      this.events.tell('onInterruption', { isOver: false });
    });
    room.on(RoomEvent.Reconnected, () => this.events.tell('onInterruption', { isOver: true }));
    room.on(RoomEvent.ConnectionQualityChanged, (quality, { isLocal }) => isLocal && this.tellQuality(quality));
    room.on(RoomEvent.Disconnected, (reason) => {
      if (this.room !== room) return;
      this.leave();
      this.events.tell('onConnectionFailed', { isElsewhere: reason === DisconnectReason.DUPLICATE_IDENTITY });
    });
    this.follow();
  }

  /** Tells who is inside now, who is heard and who is seen. */
  private follow(): void {
    const others = [...(this.room?.remoteParticipants.values() ?? [])];
    const before = this.members;
    this.members = new Set(others.map(({ identity }) => Number(identity)));
    for (const uid of before) {
      if (this.members.has(uid)) continue;
      this.events.tell('onRemoteVideoStateChanged', { uid, state: REMOTE_VIDEO_STATE.STOPPED });
      this.events.tell('onUserOffline', { uid });
    }
    for (const { identity, isCameraEnabled, isMicrophoneEnabled } of others) {
      const uid = Number(identity);
      const state = isCameraEnabled ? REMOTE_VIDEO_STATE.DECODING : REMOTE_VIDEO_STATE.STOPPED;
      this.events.tell('onRemoteVideoStateChanged', { uid, state });
      this.events.tell('onUserMuteAudio', { uid, muted: !isMicrophoneEnabled });
    }
    const { isCameraEnabled: isSeen = false, isMicrophoneEnabled: isHeard = false } = this.room?.localParticipant ?? {};
    this.events.tell('onUserMuteAudio', { uid: 0, muted: !isHeard });
    const state = isSeen ? VIDEO_PUBLISH_STATE.PUBLISHED : VIDEO_PUBLISH_STATE.NO_PUBLISHED;
    this.events.tell('onVideoPublishStateChanged', { state });
    this.picturesChanged.emit();
  }

  private tellVolumes({ localParticipant, remoteParticipants }: Room): void {
    const others = [...remoteParticipants.values()].map(({ identity, audioLevel }) => ({
      uid: Number(identity),
      volume: volumeOf(audioLevel),
    }));
    const own = { uid: 0, volume: volumeOf(localParticipant.audioLevel) };
    this.events.tell('onAudioVolumeIndication', { speakers: [own, ...others] });
  }

  private tellQuality(quality: ConnectionQuality): void {
    this.events.tell('onNetworkQuality', { uid: 0, txQuality: QUALITY[quality], rxQuality: QUALITY[quality] });
  }
}
