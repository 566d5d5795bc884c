import type { ChannelMember, Signal } from '../signalling';
import { playVoice } from './playVoice';
import { release } from './release';

export interface OwnTracks {
  audio: MediaStreamTrack | undefined;
  video: MediaStreamTrack | undefined;
}

type Description = Pick<Signal, 'description' | 'candidate'>;

/**
 * The connection to one other member. Sound and picture have their lines from the start, so that a microphone or a
 * camera that comes later needs no new negotiation.
 */
export class Peer {
  readonly connection = new RTCPeerConnection();
  readonly stream = new MediaStream();
  member: ChannelMember;
  /** The member's voice or picture has come into the stream. */
  onTrack: () => void = () => undefined;
  /** Gives this member up, unless they come back in time. Runs while the service has lost them. */
  removal: ReturnType<typeof setTimeout> | undefined;
  private tracks: OwnTracks;
  private speaks: boolean;
  private send: (signal: Description) => void;
  private isOfferer = false;
  private silence: () => void = () => undefined;

  constructor(member: ChannelMember, tracks: OwnTracks, speaks: boolean, send: (signal: Description) => void) {
    this.member = member;
    this.tracks = tracks;
    this.speaks = speaks;
    this.send = send;
    this.connection.ontrack = ({ track }) => {
      this.stream.addTrack(track);
      this.onTrack();
      if (track.kind !== 'audio') return;
      this.silence();
      this.silence = playVoice(this.stream);
    };
    this.connection.onicecandidate = ({ candidate }) => {
      if (candidate) send({ candidate: candidate.toJSON() });
    };
    this.connection.onconnectionstatechange = () => {
      if (this.connection.connectionState === 'failed' && this.isOfferer) void this.restart();
    };
  }

  /** Made by whoever came later. */
  async offer(): Promise<void> {
    this.isOfferer = true;
    const direction = this.speaks ? 'sendrecv' : 'recvonly';
    this.connection.addTransceiver('audio', { direction });
    this.connection.addTransceiver('video', { direction });
    this.sendTracks(this.tracks);
    await this.describe(await this.connection.createOffer());
  }

  /** The member is back and goes on with this connection, which may flow again there and be given up here. */
  async resume(): Promise<void> {
    if (['disconnected', 'failed'].includes(this.connection.connectionState)) await this.restart();
  }

  async hear({ description, candidate }: Description): Promise<void> {
    if (candidate) await this.connection.addIceCandidate(candidate);
    if (!description) return;
    await this.connection.setRemoteDescription(description as RTCSessionDescriptionInit);
    if (description.type !== 'offer') return;
    if (this.speaks) for (const line of this.connection.getTransceivers()) line.direction = 'sendrecv';
    this.sendTracks(this.tracks);
    await this.describe(await this.connection.createAnswer());
  }

  sendTracks(tracks: OwnTracks): void {
    this.tracks = tracks;
    if (!this.speaks) return;
    for (const { sender, receiver } of this.connection.getTransceivers()) {
      const track = receiver.track.kind === 'audio' ? tracks.audio : tracks.video;
      void sender.replaceTrack(track ?? null).catch(() => undefined);
    }
  }

  close(): void {
    clearTimeout(this.removal);
    this.connection.ontrack = this.connection.onicecandidate = this.connection.onconnectionstatechange = null;
    this.silence();
    // A phone finds the tracks to take out only while their connection is there.
    release(this.stream);
    this.connection.close();
  }

  /** Looks for the way to the other side anew. What flows goes on meanwhile. */
  private async restart(): Promise<void> {
    await this.describe(await this.connection.createOffer({ iceRestart: true }));
  }

  /** A browser would make the description itself. An iPhone takes a missing one for an error, and shows it. */
  private async describe(description: RTCSessionDescriptionInit): Promise<void> {
    await this.connection.setLocalDescription(description);
    const { localDescription } = this.connection;
    if (localDescription) this.send({ description: { type: localDescription.type, sdp: localDescription.sdp } });
  }
}
