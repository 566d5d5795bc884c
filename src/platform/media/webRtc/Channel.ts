import { randomUUID } from '../../randomUUID';
import { ServiceSocket } from '../../ServiceSocket';
import type { Signal } from '../../Signal';
import type { EngineEvents } from '../EngineEvents';
import type { ChannelMember, FromService, ToService } from '../signalling';
import { type ChannelCredential, ENGINE_RESULT, REMOTE_VIDEO_STATE } from '../types';
import { type OwnTracks, Peer } from './Peer';

const DOWN = 6;
/** After a longer silence one side may have given a broken connection up while the other still waits for it. */
const RECOVERS_WITHIN_MS = 15_000;

export type Sending = Pick<ChannelMember, 'audio' | 'video'>;

interface ChannelOwner {
  events: EngineEvents;
  /** Told when another stream stands for a member. */
  streamsChanged: Signal;
  /** What the learner sends at this moment. */
  tracks: () => OwnTracks;
  sending: () => Sending;
  /** Milliseconds without the service after which a member is out, the learner included. For ever without it. */
  patience?: number;
  /** The learner is out. `isElsewhere`: the same learner has come in on another device. */
  expelled: (isElsewhere: boolean) => void;
}

/** The learner's place in a channel, with a connection to each other member. It survives cuts of the network. */
export class Channel {
  readonly peers = new Map<number, Peer>();
  /** Settles with the result of the first connection. */
  readonly joined: Promise<number>;
  /** The service has let the learner in. */
  isIn = false;

  private settle!: (result: number) => void;
  private session = '';
  /** After a cut the session goes on, and with it the connections that flow or come back by themselves. */
  private isResumed = false;
  /** Milliseconds without the service before the newest connection to it. */
  private silence = Infinity;
  private expulsion: ReturnType<typeof setTimeout> | undefined;
  private socket: ServiceSocket<FromService, ToService>;
  private credential: ChannelCredential;
  private owner: ChannelOwner;

  constructor(address: string, credential: ChannelCredential, owner: ChannelOwner) {
    this.credential = credential;
    this.owner = owner;
    this.joined = new Promise((settle) => (this.settle = settle));
    this.socket = new ServiceSocket<FromService, ToService>(address, {
      greet: (silence) => this.greet(silence),
      hear: (message) => this.hear(message),
      lost: () => this.lose(),
    });
  }

  sendTracks(tracks: OwnTracks): void {
    for (const peer of this.peers.values()) peer.sendTracks(tracks);
  }

  tellSending(sending: Sending): void {
    this.socket.send({ type: 'sending', ...sending });
  }

  close(): void {
    clearTimeout(this.expulsion);
    this.socket.send({ type: 'leave' });
    this.socket.close();
    for (const uid of this.peers.keys()) this.remove(uid);
    this.settle(ENGINE_RESULT.FAILED);
  }

  private greet(silence: number) {
    const { channel, token, uid: id, speaks } = this.credential;
    this.silence = silence;
    // Whoever stays away for longer has been given up by the others.
    const isAwaited = silence < (this.owner.patience ?? Infinity);
    this.isResumed = isAwaited && [...this.peers.values()].some((peer) => this.isAlive(peer));
    if (!this.isResumed) this.session = randomUUID();
    return {
      type: 'join',
      channel,
      token,
      member: { id, session: this.session, ...this.owner.sending() },
      speaks,
    } as const;
  }

  private hear(message: FromService): void {
    switch (message.type) {
      case 'welcome':
        return this.enter(message);
      case 'refused':
      case 'replaced':
        if (this.isIn) this.owner.expelled(message.type === 'replaced');
        else this.close();
        return;
      case 'joined':
        if (this.keeps(message.member)) void this.peers.get(message.member.id)?.resume();
        else this.meet(message.member);
        return;
      case 'left':
        if (!this.knows(message)) return;
        // Of a broken connection only the signals are gone; the sound may still flow.
        if (message.lost) this.waitFor(message.id);
        else this.remove(message.id);
        return;
      case 'sending':
        return this.follow(message);
      case 'signal': {
        const peer = this.peers.get(message.from);
        if (peer?.member.session !== message.session || message.toSession !== this.session) return;
        // A broken negotiation shows as a failed connection, which is then made anew.
        peer.hear(message).catch((error: unknown) => console.warn('[AGORA]', error));
      }
    }
  }

  private enter({ members, lost }: Extract<FromService, { type: 'welcome' }>): void {
    this.isIn = true;
    if (this.expulsion) this.owner.events.tell('onInterruption', { isOver: true });
    clearTimeout(this.expulsion);
    this.expulsion = undefined;
    this.settle(ENGINE_RESULT.OK);
    // Whoever was cut off too comes back to the connection of before.
    const awaited = this.isResumed ? lost.filter((member) => this.knows(member)) : [];
    const isThere = new Set([...members, ...awaited].map(({ id }) => id));
    for (const uid of this.peers.keys()) if (!isThere.has(uid)) this.remove(uid);
    for (const { id } of awaited) this.waitFor(id);
    const kept = this.isResumed ? members.filter((member) => this.keeps(member)) : [];
    // In the same session the other side would keep a broken connection, too.
    if (kept.some(({ id }) => !this.isAlive(this.peers.get(id)!))) return this.socket.send(this.greet(Infinity));
    for (const member of members) if (!kept.includes(member)) void this.meet(member).offer();
  }

  /** The connection flows, or may do so again by itself. */
  private isAlive({ connection: { connectionState } }: Peer): boolean {
    const mayRecover = connectionState === 'disconnected' && this.silence < RECOVERS_WITHIN_MS;
    return connectionState === 'connected' || mayRecover;
  }

  private lose(): void {
    // Whoever waits for the first connection tries again itself.
    if (!this.isIn) return this.close();
    this.owner.events.tell('onNetworkQuality', { uid: 0, txQuality: DOWN, rxQuality: DOWN });
    const { patience, expelled } = this.owner;
    if (!patience || this.expulsion) return;
    this.expulsion = setTimeout(() => expelled(false), patience);
    this.owner.events.tell('onInterruption', { isOver: false });
  }

  /** The service has lost a member, who may come back. */
  private waitFor(uid: number): void {
    const { patience } = this.owner;
    const peer = this.peers.get(uid);
    if (!peer || !patience) return;
    clearTimeout(peer.removal);
    peer.removal = setTimeout(() => this.remove(uid), patience);
  }

  /** There is a connection to this member, who has not joined anew since. */
  private knows({ id, session }: Pick<ChannelMember, 'id' | 'session'>): boolean {
    return this.peers.get(id)?.member.session === session;
  }

  /** Whether the connection to this member has outlived the cut. */
  private keeps(member: ChannelMember): boolean {
    if (!this.knows(member)) return false;
    clearTimeout(this.peers.get(member.id)?.removal);
    this.follow(member);
    return true;
  }

  private meet(member: ChannelMember): Peer {
    this.peers.get(member.id)?.close();
    const address = { type: 'signal', to: member.id, session: this.session, toSession: member.session } as const;
    const peer = new Peer(member, this.owner.tracks(), this.credential.speaks, (signal) =>
      this.socket.send({ ...address, ...signal }),
    );
    peer.onTrack = () => this.owner.streamsChanged.emit();
    this.peers.set(member.id, peer);
    this.owner.streamsChanged.emit();
    this.follow(member);
    return peer;
  }

  private remove(uid: number): void {
    this.peers.get(uid)?.close();
    this.peers.delete(uid);
    this.owner.events.tell('onRemoteVideoStateChanged', { uid, state: REMOTE_VIDEO_STATE.STOPPED });
    this.owner.events.tell('onUserOffline', { uid });
    this.owner.streamsChanged.emit();
  }

  private follow({ id: uid, audio, video }: Sending & { id: number }): void {
    Object.assign(this.peers.get(uid)?.member ?? {}, { audio, video });
    const state = video ? REMOTE_VIDEO_STATE.DECODING : REMOTE_VIDEO_STATE.STOPPED;
    this.owner.events.tell('onRemoteVideoStateChanged', { uid, state });
    this.owner.events.tell('onUserMuteAudio', { uid, muted: !audio });
  }
}
