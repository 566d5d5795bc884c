import { randomUUID } from 'node:crypto';

export interface MediaPass {
  roomId: string;
  learnerId: number;
  /** Unix seconds. */
  until: number;
}

const LASTS_SECONDS = 6 * 60 * 60;
const encoded = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');

/** Tokens that let one person into the voice and video of one room. The app reads when they run out, as in a JWT. */
export class MediaPasses {
  private readonly issued = new Map<string, MediaPass>();

  issue(roomId: string, learnerId: number): string {
    const until = Math.floor(Date.now() / 1000) + LASTS_SECONDS;
    const token = `${encoded({ alg: 'none' })}.${encoded({ exp: until, room: roomId, sub: String(learnerId) })}.${randomUUID()}`;
    this.issued.set(token, { roomId, learnerId, until });
    return token;
  }

  read(token: string): MediaPass | undefined {
    const pass = this.issued.get(token);
    return pass && pass.until * 1000 > Date.now() ? pass : undefined;
  }
}
