import type { LocalParticipant, LocalTrackPublication, Track } from 'livekit-client';

export type Member = Pick<LocalParticipant, 'getTrackPublication' | 'createTracks' | 'publishTrack'>;

/** The learner's microphone or camera in one room. */
export class Device {
  private isWanted = false;
  /** Changes run one after the other, and each does what is wanted by then: so the last wish always holds. */
  private steps: Promise<void> = Promise.resolve();
  private member: Member;
  private source: Track.Source;
  private kind: 'audio' | 'video';

  constructor(member: Member, source: Track.Source, kind: 'audio' | 'video') {
    this.member = member;
    this.source = source;
    this.kind = kind;
  }

  /** Settles with whether it is open then. */
  async turn(isWanted: boolean): Promise<boolean> {
    this.isWanted = isWanted;
    this.steps = this.steps.then(() => this.follow()).catch((error: unknown) => console.warn('[GROUP]', error));
    await this.steps;
    return this.publication?.isMuted === false;
  }

  private get publication() {
    return this.member.getTrackPublication(this.source) as LocalTrackPublication | undefined;
  }

  private async follow(): Promise<void> {
    const { publication } = this;
    if (publication) await (this.isWanted ? publication.unmute() : publication.mute());
    if (publication || !this.isWanted) return;
    const [track] = await this.member.createTracks({ [this.kind]: true });
    if (this.isWanted && track) await this.member.publishTrack(track);
    else track?.stop();
  }
}
