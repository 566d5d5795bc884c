import type { ChannelMember, Signal } from '../signalling';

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
  /** Gives this member up, unless they come back in time. Runs while the service has lost them. */
  removal: ReturnType<typeof setTimeout> | undefined;
  private tracks: OwnTracks;
  private speaks: boolean;
  private send: (signal: Description) => void;
  private isOfferer = false;
  private player = new Audio();

  constructor(member: ChannelMember, tracks: OwnTracks, speaks: boolean, send: (signal: Description) => void) {
    this.member = member;
    this.tracks = tracks;
    this.speaks = speaks;
    this.send = send;
    this.player.srcObject = this.stream;
    this.connection.ontrack = ({ track }) => {
      this.stream.addTrack(track);
      if (track.kind === 'audio') this.player.play().catch(() => undefined);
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
    await this.connection.setLocalDescription();
    this.describe();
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
    await this.connection.setLocalDescription();
    this.describe();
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
    this.connection.close();
    this.player.srcObject = null;
  }

  /** Looks for the way to the other side anew. What flows goes on meanwhile. */
  private async restart(): Promise<void> {
    await this.connection.setLocalDescription(await this.connection.createOffer({ iceRestart: true }));
    this.describe();
  }

  private describe(): void {
    const { localDescription } = this.connection;
    if (localDescription) this.send({ description: { type: localDescription.type, sdp: localDescription.sdp } });
  }
}
