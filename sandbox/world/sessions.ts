/*
 * Keeps the sessions of signed-in learners in memory and hands out their token pairs. A session
 * holds its current pair, while a separate map leads from access tokens to sessions with a time
 * limit. Refreshing swaps the pair but leaves earlier access tokens to run out by themselves;
 * closing a session removes them at once. A learner can have several sessions, which end together
 * on a revoke.
 */
import { randomBytes } from 'node:crypto';

import type { Tokens } from '../../src/core/model/records.ts';

const ACCESS_LASTS_MS = 60 * 60 * 1000;

interface Session {
  learnerId: number;
  tokens: Tokens;
  /** The refresh token before: it counts until the new pair is used, as the answer that brought that may be lost. */
  replaced?: string;
}

const token = () => randomBytes(24).toString('base64url');

export class Sessions {
  private readonly open = new Set<Session>();
  private readonly access = new Map<string, { session: Session; until: number }>();

  /**
   * Given a pair, it opens the session under those tokens instead of new ones; their hour starts
   * now.
   */
  start(learnerId: number, tokens = this.issue()): Tokens {
    const session = { learnerId, tokens };
    this.open.add(session);
    this.grant(session);
    return session.tokens;
  }

  get all(): [learnerId: number, Tokens][] {
    return [...this.open].map(({ learnerId, tokens }) => [learnerId, tokens]);
  }

  /** The learner of an access token; undefined once it has run out or its session has ended. */
  learnerOf(accessToken: string): number | undefined {
    const grant = this.access.get(accessToken);
    if (!grant || grant.until <= Date.now() || !this.open.has(grant.session)) return undefined;
    const { session } = grant;
    // Use of the newest access token proves that the new pair has arrived, so the refresh token
    // before it stops counting. An older access token proves nothing and changes nothing.
    if (session.tokens.access_token === accessToken) session.replaced = undefined;
    return session.learnerId;
  }

  learnerOfRefresh(refreshToken: string): number | undefined {
    return this.byRefresh(refreshToken)?.learnerId;
  }

  refresh(refreshToken: string): Tokens | undefined {
    const session = this.byRefresh(refreshToken);
    if (!session) return undefined;
    // Refreshing with R1 makes pair 2. If R1 comes again, the answer was lost and pair 2 is sent
    // once more, not a third pair. Once the access token of pair 2 has been used, R1 gives
    // undefined.
    if (session.tokens.refresh_token === refreshToken) {
      session.replaced = refreshToken;
      session.tokens = this.issue();
    }
    // Starts the hour anew, also for a pair that is sent a second time.
    this.grant(session);
    return session.tokens;
  }

  end(refreshToken: string): void {
    const session = this.byRefresh(refreshToken);
    if (session) this.close(session);
  }

  /** Access tokens run out; the app can still refresh them. */
  expire(learnerId: number): void {
    for (const grant of this.access.values()) if (grant.session.learnerId === learnerId) grant.until = 0;
  }

  /**
   * Sets and maps allow entries to be deleted while they are walked through, here and in `close`.
   */
  revoke(learnerId: number): void {
    for (const session of this.open) if (session.learnerId === learnerId) this.close(session);
  }

  private byRefresh(refreshToken: string): Session | undefined {
    return [...this.open].find(
      ({ tokens, replaced }) => tokens.refresh_token === refreshToken || replaced === refreshToken,
    );
  }

  private close(session: Session): void {
    this.open.delete(session);
    for (const [key, grant] of this.access) if (grant.session === session) this.access.delete(key);
  }

  private issue(): Tokens {
    return { access_token: token(), refresh_token: token() };
  }

  private grant(session: Session): void {
    this.access.set(session.tokens.access_token, { session, until: Date.now() + ACCESS_LASTS_MS });
  }
}
