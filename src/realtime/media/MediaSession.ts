import { Latest } from '@/core/Latest';
import type { RoomCredential } from '@/core/model/roomRecords';
import { State } from '@/core/State';
import { wait } from '@/core/wait';
import { ENGINE_RESULT, type MediaEngine } from '@/platform/media/types';
import { Signal } from '@/platform/Signal';
import type { Track } from '@/shell/tracking';

import type { RoomCamera } from './RoomCamera';

export interface MediaNeighbours {
  engine: MediaEngine;
  camera: RoomCamera;
  appId: () => string;
  /** Fetches the server's configuration, where the app id stands. */
  syncConfiguration: () => Promise<unknown>;
  /** Whether the service's events come in. */
  isConnected: () => boolean;
  track: Track;
  /** Told when the system may have given the sound back to the app (iOS). */
  onAudioSession: (listener: () => void) => () => void;
  sendPermissionAlertIfNeed: () => void;
}

const ATTEMPTS = 3;
const RETRIES_AFTER_MS = 3000;
const AUDIO_RETRIES = 10;
const RETRIES_AUDIO_AFTER_MS = 1000;

/** The learner's side of a lesson's voice and video channel. */
export class MediaSession {
  readonly isMuted = new State(false);
  readonly isJoined = new State(false);
  /** The engine can't start or join, and the network isn't to blame. Further attempts may still succeed. */
  readonly isUnavailable = new State(false);
  /** The channel has thrown the learner out. `isElsewhere`: the same learner has joined it on another device. */
  readonly lost = new Signal<{ isElsewhere: boolean }>();

  private neighbours: MediaNeighbours;
  private latest = new Latest();
  private installed = '';
  /** The engine has refused to start. */
  private isRefused = false;
  private isBusy = false;
  /** Refused or missing. It is shown as muted: the learner must know that nobody hears them. */
  private lacksMicrophone = false;
  private stopWaitingForAudio: (() => void) | undefined;
  /** Where the learner has closed the microphone: back there after a cut, it is still closed. */
  private silentIn: string | undefined;
  private channel: string | undefined;

  constructor(neighbours: MediaNeighbours) {
    this.neighbours = neighbours;
    neighbours.engine.on('onConnectionFailed', (loss) => {
      if (!this.isBusy) return;
      this.onLeave();
      this.lost.emit(loss);
    });
  }

  /** The engine refuses every call until it knows the app id. */
  install(appId: string): void {
    if (appId === this.installed) return;
    this.installed = appId;
    // One whose native part fails doesn't even answer.
    if (appId) this.isRefused = !(this.neighbours.engine.initialize(appId) >= 0);
  }

  /** A room is about to be joined: the microphone may open now. `onLeave` closes it again. */
  prepare(): void {
    this.neighbours.engine.prepareAudio();
  }

  /**
   * Never fails: the outcome stands in `isJoined`. Does nothing while a join is under way or done. Who is restricted comes
   * in with the microphone closed.
   */
  async onJoin(credential: RoomCredential, isRestricted = false): Promise<void> {
    if (!credential.token || !credential.channel || this.isBusy) return;
    this.isBusy = true;
    if (isRestricted) this.silentIn = credential.channel;
    if (this.silentIn === credential.channel) this.neighbours.engine.enableLocalAudio(false);
    const isWanted = this.latest.ask();
    // Whose camera is on is told while the engine joins.
    this.neighbours.camera.startSubscribeCamera();
    // Only if it was there after every attempt, a join fails for another reason.
    let hasNetwork = true;
    for (let attempt = 1; attempt <= ATTEMPTS; attempt++) {
      const result = await this.attempt(credential);
      if (!isWanted()) return;
      if (result === ENGINE_RESULT.ALREADY_JOINED) break;
      if (result >= 0) {
        this.joined(credential, isWanted);
        break;
      }
      if (result === ENGINE_RESULT.NOT_INITIALIZED) await this.initializeAgain();
      this.neighbours.track('AGORA_FAILED_JOIN', { retryNumber: attempt, reason: result });
      if (this.isRefused && isWanted()) this.isUnavailable.set(true);
      await wait(RETRIES_AFTER_MS);
      if (!isWanted()) return;
      // By now a page that has just been loaded is connected, and a cut has been noticed.
      hasNetwork &&= this.neighbours.isConnected();
      if (attempt < ATTEMPTS) continue;
      this.onLeave();
      this.isUnavailable.set(this.isRefused || hasNetwork);
    }
    this.neighbours.sendPermissionAlertIfNeed();
  }

  onLeave(): void {
    const { engine, camera } = this.neighbours;
    this.latest.withdraw();
    this.isBusy = this.lacksMicrophone = false;
    engine.disableVideo();
    engine.leaveChannel();
    this.stopWaitingForAudio?.();
    this.stopWaitingForAudio = undefined;
    this.isJoined.set(false);
    this.isMuted.set(false);
    this.isUnavailable.set(false);
    camera.reset();
  }

  setMicroEnabled(isOn: boolean): void {
    this.neighbours.engine.enableLocalAudio(isOn);
    this.isMuted.set(!isOn);
    this.silentIn = isOn ? undefined : this.channel;
    if (isOn && this.lacksMicrophone) void this.enableAudio(this.latest.ask());
  }

  async restartAudioSession(): Promise<void> {
    await this.neighbours.engine.enableAudio();
    // It may have opened the microphone of somebody who has muted it.
    if (this.isJoined.get()) this.neighbours.engine.enableLocalAudio(!this.isMuted.get());
  }

  private attempt({ token, channel, member_id, role }: RoomCredential): Promise<number> {
    const credential = { token, channel, uid: member_id, speaks: role === 'user' };
    return this.neighbours.engine.joinChannel(credential).catch(() => ENGINE_RESULT.FAILED);
  }

  private joined({ channel }: RoomCredential, isWanted: () => boolean): void {
    const { engine, onAudioSession } = this.neighbours;
    engine.enableVideo();
    this.channel = channel;
    this.isMuted.set(this.silentIn === channel);
    this.isJoined.set(true);
    this.isUnavailable.set(false);
    void this.enableAudio(isWanted);
    this.stopWaitingForAudio = onAudioSession(() => void this.restartAudioSession());
    this.neighbours.track('AGORA_JOINED', { channel });
  }

  private async enableAudio(isWanted: () => boolean): Promise<void> {
    for (let retryNumber = 1; ; retryNumber++) {
      const reason = await this.neighbours.engine.enableAudio();
      if (!isWanted()) return;
      if (reason < 0 || this.lacksMicrophone) this.isMuted.set(reason < 0);
      this.lacksMicrophone = reason < 0;
      // The learner may have muted the microphone while it opened.
      if (reason >= 0) return this.neighbours.engine.enableLocalAudio(!this.isMuted.get());
      if (retryNumber > AUDIO_RETRIES) return;
      this.neighbours.track('AGORA_ENABLED_AUDIO_FAILED', { retryNumber, reason });
      await wait(RETRIES_AUDIO_AFTER_MS);
      if (!isWanted()) return;
    }
  }

  private async initializeAgain(): Promise<void> {
    const { appId, syncConfiguration } = this.neighbours;
    if (!appId()) await syncConfiguration().catch(() => undefined);
    this.installed = '';
    this.install(appId());
  }
}
