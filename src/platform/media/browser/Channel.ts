import { ServiceSocket } from '../../ServiceSocket';
import type { Signal } from '../../Signal';
import type { EngineEvents } from '../EngineEvents';
import type { ChannelMember, FromService, ToService } from '../signalling';
import { type ChannelCredential, ENGINE_RESULT, REMOTE_VIDEO_STATE } from '../types';
import { type OwnTracks, Peer } from './Peer';

const DOWN = 6;
/** After a longer silence one side may have given the sound up while the other still waits for it. */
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
  /** After a short cut the session goes on, and with it the connections that flow or come back by themselves. */
  private isResumed = false;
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
    this.isResumed =
      silence < RECOVERS_WITHIN_MS && [...this.peers.values()].every(({ isEstablished }) => isEstablished);
    if (!this.isResumed) this.session = crypto.randomUUID();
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
        return this.enter(message.members);
      case 'refused':
      case 'replaced':
        if (this.isIn) this.owner.expelled(message.type === 'replaced');
        else this.close();
        return;
      case 'joined':
        if (!this.keeps(message.member)) this.meet(message.member);
        return;
      case 'left':
        if (this.peers.get(message.id)?.member.session !== message.session) return;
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

  private enter(members: ChannelMember[]): void {
    this.isIn = true;
    if (this.expulsion) this.owner.events.tell('onInterruption', { isOver: true });
    clearTimeout(this.expulsion);
    this.expulsion = undefined;
    this.settle(ENGINE_RESULT.OK);
    const gone = [...this.peers.keys()].filter((uid) => !members.some(({ id }) => id === uid));
    gone.forEach((uid) => this.remove(uid));
    // Whoever was cut off too would come back to a connection that has just ended here.
    if (this.isResumed && gone.length > 0) return this.socket.send(this.greet(Infinity));
    for (const member of members) if (!this.isResumed || !this.keeps(member)) void this.meet(member).offer();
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
    if (peer && patience) peer.removal = setTimeout(() => this.remove(uid), patience);
  }

  /** Whether the connection to this member has outlived the cut. */
  private keeps(member: ChannelMember): boolean {
    const peer = this.peers.get(member.id);
    if (peer?.member.session !== member.session) return false;
    clearTimeout(peer.removal);
    this.follow(member);
    return true;
  }

  private meet(member: ChannelMember): Peer {
    this.peers.get(member.id)?.close();
    const address = { type: 'signal', to: member.id, session: this.session, toSession: member.session } as const;
    const peer = new Peer(member, this.owner.tracks(), this.credential.speaks, (signal) =>
      this.socket.send({ ...address, ...signal }),
    );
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
