import { Signal } from '../../Signal';
import { EngineEvents } from '../EngineEvents';
import { type ChannelCredential, ENGINE_RESULT, type MediaEngine, VIDEO_PUBLISH_STATE } from '../types';
import { volumeOf } from '../volumeOf';
import { Capture } from './Capture';
import { Channel, type Sending } from './Channel';
import { listen } from './listen';
import { openSound } from './openSound';
import { OwnVoice } from './OwnVoice';

const TELLS_VOLUMES_EVERY_MS = 200;
/** Network quality is told with every tenth report of the volumes. */
const QUALITY_SHARE = 10;

/** Voice and video from member to member: the service only brings the members of a channel together. */
export class WebRtcEngine implements MediaEngine {
  private events: EngineEvents;
  private microphone = new Capture({
    audio: { echoCancellation: true, noiseSuppression: true, autoGainControl: true },
  });
  private camera = new Capture({ video: { width: 320, height: 240 } });
  private ownVoice = new OwnVoice();
  private speaks = false;
  private isMicrophoneOn = true;
  private isPictureMuted = false;
  /** What the others get of the learner at this moment. */
  sending: Sending = { audio: false, video: false };
  private channel: Channel | undefined;
  private streamsChanged = new Signal();
  private meter: ReturnType<typeof setInterval> | undefined;
  private reports = 0;
  private isReporting = false;
  private patience: number | undefined;
  private closeSound: () => void = () => undefined;

  /** `patience`: milliseconds without the service after which a member is out. For ever without it. */
  constructor({ patience, events = new EngineEvents() }: { patience?: number; events?: EngineEvents } = {}) {
    this.patience = patience;
    this.events = events;
    this.on = events.on;
    this.microphone.onChange = this.camera.onChange = () => this.tracksChanged();
  }

  get isJoined(): boolean {
    return this.channel?.isIn ?? false;
  }

  on: MediaEngine['on'];

  /** A browser can lack WebRTC, or its owner has turned it off. */
  initialize = (): number => (globalThis.RTCPeerConnection ? ENGINE_RESULT.OK : ENGINE_RESULT.FAILED);

  prepareAudio(): void {
    void this.microphone.open();
  }

  async joinChannel(credential: ChannelCredential, address = '/media'): Promise<number> {
    if (this.channel) return ENGINE_RESULT.ALREADY_JOINED;
    if (this.initialize() < 0) return ENGINE_RESULT.NOT_INITIALIZED;
    this.speaks = credential.speaks;
    this.closeSound = openSound();
    const channel = new Channel(address, credential, {
      patience: this.patience,
      events: this.events,
      streamsChanged: this.streamsChanged,
      tracks: () => this.tracks(),
      sending: () => this.sending,
      expelled: (isElsewhere) => this.fail(isElsewhere),
    });
    this.channel = channel;
    this.meter = setInterval(() => {
      // A busy browser takes longer for a report than there is time between two of them.
      if (this.isReporting) return;
      this.isReporting = true;
      void this.report(channel).finally(() => (this.isReporting = false));
    }, TELLS_VOLUMES_EVERY_MS);
    const result = await channel.joined;
    if (result !== ENGINE_RESULT.OK && this.channel === channel) this.closeChannel();
    return result;
  }

  leaveChannel(): void {
    this.closeChannel();
    this.microphone.close();
    this.camera.close();
    this.isMicrophoneOn = true;
    this.isPictureMuted = false;
  }

  /** The connection is over, though nobody has called `leaveChannel`. */
  fail(isElsewhere = false): void {
    this.leaveChannel();
    this.events.tell('onConnectionFailed', { isElsewhere });
  }

  enableVideo(): void {
    this.isPictureMuted = false;
  }

  disableVideo(): void {
    this.camera.close();
  }

  async enableAudio(): Promise<number> {
    // A listener's microphone stays closed.
    if (!this.speaks) return ENGINE_RESULT.OK;
    return (await this.microphone.open()) ? ENGINE_RESULT.OK : ENGINE_RESULT.FAILED;
  }

  /** Gives the microphone back. */
  disableAudio(): void {
    this.microphone.close();
  }

  enableLocalAudio(enabled: boolean): void {
    this.isMicrophoneOn = enabled;
    this.microphone.enable(enabled);
    if (enabled && this.channel) void this.enableAudio();
    this.tellSending();
  }

  async enableLocalVideo(enabled: boolean): Promise<void> {
    if (enabled) await this.camera.open();
    else this.camera.close();
  }

  muteLocalVideoStream(muted: boolean): void {
    this.isPictureMuted = muted;
    this.tracksChanged();
  }

  /** A member's picture; 0 is the learner's own camera. */
  streamOf(uid: number): MediaStream | undefined {
    return uid === 0 ? this.camera.stream : this.channel?.peers.get(uid)?.stream;
  }

  /** Told when another stream stands for a member. Returns the removal. */
  onStreams = (listener: () => void): (() => void) => this.streamsChanged.listen(listener);

  private closeChannel(): void {
    clearInterval(this.meter);
    this.ownVoice.follow(undefined);
    const { channel } = this;
    this.channel = undefined;
    channel?.close();
    this.closeSound();
  }

  private tracks() {
    return { audio: this.microphone.track, video: this.isPictureMuted ? undefined : this.camera.track };
  }

  private tracksChanged(): void {
    this.channel?.sendTracks(this.tracks());
    this.tellSending();
    this.streamsChanged.emit();
  }

  private tellSending(): void {
    const { audio, video } = this.tracks();
    const before = this.sending;
    this.sending = { audio: audio !== undefined && this.isMicrophoneOn, video: video !== undefined };
    const isAudioSame = this.sending.audio === before.audio;
    const isVideoSame = this.sending.video === before.video;
    if (isVideoSame && isAudioSame) return;
    // A microphone can also close by itself, and the learner has to know that nobody hears them.
    if (!isAudioSame) this.events.tell('onUserMuteAudio', { uid: 0, muted: !this.sending.audio });
    if (!isVideoSame) {
      const state = this.sending.video ? VIDEO_PUBLISH_STATE.PUBLISHED : VIDEO_PUBLISH_STATE.NO_PUBLISHED;
      this.events.tell('onVideoPublishStateChanged', { state });
    }
    this.channel?.tellSending(this.sending);
  }

  private async report({ peers }: Channel): Promise<void> {
    const { volumes, quality } = await listen(peers, this.reports++ % QUALITY_SHARE === 0);
    if (quality) this.events.tell('onNetworkQuality', { uid: 0, txQuality: quality, rxQuality: quality });
    const isAlone = peers.size === 0;
    this.ownVoice.follow(isAlone ? this.microphone.stream : undefined);
    if (isAlone) volumes.set(0, volumeOf(this.ownVoice.level));
    if (!this.isMicrophoneOn) volumes.set(0, 0);
    const speakers = [...volumes].map(([uid, volume]) => ({ uid, volume }));
    this.events.tell('onAudioVolumeIndication', { speakers });
  }
}
