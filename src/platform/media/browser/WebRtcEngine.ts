import { ServiceSocket } from '../../ServiceSocket';
import { Signal } from '../../Signal';
import { EngineEvents } from '../EngineEvents';
import type { ChannelMember, FromService, ToService } from '../signalling';
import {
  type ChannelCredential,
  ENGINE_RESULT,
  type MediaEngine,
  REMOTE_VIDEO_STATE,
  VIDEO_PUBLISH_STATE,
} from '../types';
import { Capture } from './Capture';
import { measure, qualityOf, volumeOf } from './measure';
import { Peer } from './Peer';

const VOLUME_PERIOD = 200;
/** Network quality is told with every tenth report of the volumes. */
const QUALITY_SHARE = 10;
const DOWN = 6;

/** Voice and video from page to page: the service only brings the members of a channel together. */
export class WebRtcEngine implements MediaEngine {
  private events = new EngineEvents();
  private microphone = new Capture({
    audio: { echoCancellation: true, noiseSuppression: true, autoGainControl: true },
  });
  private camera = new Capture({ video: { width: 320, height: 240 } });
  private socket: ServiceSocket<FromService, ToService> | undefined;
  private peers = new Map<number, Peer>();
  private credential: ChannelCredential | undefined;
  private settleJoin: ((result: number) => void) | undefined;
  private meter: ReturnType<typeof setInterval> | undefined;
  private reports = 0;
  private own: ChannelMember = { id: 0, session: '', audio: false, video: false };
  private isMicrophoneOn = true;
  private isPictureMuted = false;
  private streamsChanged = new Signal();

  constructor() {
    this.microphone.onChange = this.camera.onChange = () => this.tracksChanged();
  }

  on: MediaEngine['on'] = this.events.on;

  initialize = (): number => ENGINE_RESULT.OK;

  prepareAudio(): void {
    void this.microphone.open();
  }

  joinChannel(credential: ChannelCredential): Promise<number> {
    if (this.socket) return Promise.resolve(ENGINE_RESULT.ALREADY_JOINED);
    this.credential = credential;
    return new Promise((settle) => {
      this.settleJoin = settle;
      this.socket = new ServiceSocket<FromService, ToService>('/media', {
        greet: () => this.greet(credential),
        hear: (message) => this.hear(message),
        lost: () => this.lose(),
      });
    });
  }

  leaveChannel(): void {
    this.disconnect(ENGINE_RESULT.FAILED);
    this.microphone.close();
    this.camera.close();
    this.isMicrophoneOn = true;
    this.isPictureMuted = false;
  }

  enableVideo(): void {
    this.isPictureMuted = false;
  }

  disableVideo(): void {
    this.camera.close();
  }

  async enableAudio(): Promise<number> {
    // A listener's microphone stays closed.
    if (!this.credential?.speaks) return ENGINE_RESULT.OK;
    return (await this.microphone.open()) ? ENGINE_RESULT.OK : ENGINE_RESULT.FAILED;
  }

  enableLocalAudio(enabled: boolean): void {
    this.isMicrophoneOn = enabled;
    this.microphone.enable(enabled);
    this.tellSending();
  }

  enableLocalVideo(enabled: boolean): void {
    if (enabled) void this.camera.open();
    else this.camera.close();
  }

  muteLocalVideoStream(muted: boolean): void {
    this.isPictureMuted = muted;
    this.tracksChanged();
  }

  /** A member's picture; 0 is the learner's own camera. */
  streamOf(uid: number): MediaStream | undefined {
    if (uid !== 0) return this.peers.get(uid)?.stream;
    return this.camera.track && new MediaStream([this.camera.track]);
  }

  /** Told when another stream stands for a member. Returns the removal. */
  onStreams = (listener: () => void): (() => void) => this.streamsChanged.listen(listener);

  private greet({ channel, token, uid, speaks }: ChannelCredential) {
    this.own = { ...this.own, id: uid, session: crypto.randomUUID() };
    return { type: 'join', channel, token, member: this.own, speaks } as const;
  }

  private hear(message: FromService): void {
    switch (message.type) {
      case 'welcome':
        this.settle(ENGINE_RESULT.OK);
        this.meter ??= setInterval(() => void this.report(), VOLUME_PERIOD);
        for (const uid of this.peers.keys()) if (!message.members.some(({ id }) => id === uid)) this.remove(uid);
        for (const member of message.members) void this.meet(member).offer();
        return;
      case 'refused':
      case 'replaced': {
        // Whoever waits for the first connection hears of it by the result.
        const wasIn = !this.settleJoin;
        this.leaveChannel();
        if (wasIn) this.events.tell('onConnectionFailed', { isElsewhere: message.type === 'replaced' });
        return;
      }
      case 'joined':
        return void this.meet(message.member);
      case 'left':
        // Of a broken connection only the signals are gone; the sound may still flow.
        if (!message.lost && this.peers.get(message.id)?.member.session === message.session) this.remove(message.id);
        return;
      case 'sending':
        return this.follow(message);
      case 'signal': {
        const peer = this.peers.get(message.from);
        if (peer?.member.session !== message.session || message.toSession !== this.own.session) return;
        // A broken negotiation shows as a failed connection, which is then made anew.
        peer.hear(message).catch((error: unknown) => console.warn('[AGORA]', error));
      }
    }
  }

  private meet(member: ChannelMember): Peer {
    this.peers.get(member.id)?.close();
    const peer = new Peer(member, this.tracks(), this.credential?.speaks ?? false, (signal) =>
      this.socket?.send({
        type: 'signal',
        to: member.id,
        session: this.own.session,
        toSession: member.session,
        ...signal,
      }),
    );
    this.peers.set(member.id, peer);
    this.streamsChanged.emit();
    this.follow(member);
    return peer;
  }

  private remove(uid: number): void {
    this.peers.get(uid)?.close();
    this.peers.delete(uid);
    this.events.tell('onRemoteVideoStateChanged', { uid, state: REMOTE_VIDEO_STATE.STOPPED });
    this.streamsChanged.emit();
  }

  private follow({ id: uid, audio, video }: Pick<ChannelMember, 'id' | 'audio' | 'video'>): void {
    const state = video ? REMOTE_VIDEO_STATE.DECODING : REMOTE_VIDEO_STATE.STOPPED;
    this.events.tell('onRemoteVideoStateChanged', { uid, state });
    this.events.tell('onUserMuteAudio', { uid, muted: !audio });
  }

  private lose(): void {
    // Whoever waits for the first connection tries again itself.
    if (this.settleJoin) return this.disconnect(ENGINE_RESULT.FAILED);
    this.events.tell('onNetworkQuality', { uid: 0, txQuality: DOWN, rxQuality: DOWN });
  }

  private settle(result: number): void {
    this.settleJoin?.(result);
    this.settleJoin = undefined;
  }

  private disconnect(result: number): void {
    clearInterval(this.meter);
    this.meter = undefined;
    this.socket?.send({ type: 'leave' });
    this.socket?.close();
    this.socket = undefined;
    for (const uid of this.peers.keys()) this.remove(uid);
    this.settle(result);
  }

  private tracks() {
    return { audio: this.microphone.track, video: this.isPictureMuted ? undefined : this.camera.track };
  }

  private tracksChanged(): void {
    const tracks = this.tracks();
    for (const peer of this.peers.values()) peer.sendTracks(tracks);
    this.tellSending();
    this.streamsChanged.emit();
  }

  private tellSending(): void {
    const { audio, video } = this.tracks();
    const sending = { audio: audio !== undefined && this.isMicrophoneOn, video: video !== undefined };
    if (sending.audio === this.own.audio && sending.video === this.own.video) return;
    if (sending.video !== this.own.video) {
      const state = sending.video ? VIDEO_PUBLISH_STATE.PUBLISHED : VIDEO_PUBLISH_STATE.NO_PUBLISHED;
      this.events.tell('onVideoPublishStateChanged', { state });
    }
    this.own = { ...this.own, ...sending };
    this.socket?.send({ type: 'sending', ...sending });
  }

  private async report(): Promise<void> {
    const isQualityDue = this.reports++ % QUALITY_SHARE === 0;
    const speakers: { uid: number; volume: number }[] = [];
    for (const [uid, { connection }] of this.peers) {
      const { ownLevel, theirLevel, roundTrip, received, lost } = await measure(connection);
      if (speakers.length === 0) speakers.push({ uid: 0, volume: this.isMicrophoneOn ? volumeOf(ownLevel) : 0 });
      speakers.push({ uid, volume: volumeOf(theirLevel) });
      if (!isQualityDue || connection.connectionState !== 'connected') continue;
      const quality = qualityOf(roundTrip, lost / Math.max(1, received + lost));
      this.events.tell('onNetworkQuality', { uid: 0, txQuality: quality, rxQuality: quality });
    }
    if (speakers.length > 0) this.events.tell('onAudioVolumeIndication', { speakers });
  }
}
