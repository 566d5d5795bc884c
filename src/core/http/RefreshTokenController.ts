import { Config } from '@/core/config';
import { $t } from '@/i18n';
import { inTurn } from '@/platform/inTurn';
import { StorageKey } from '@/platform/storage';

import { fill } from '../model/blank';
import { Tokens } from '../model/records';
import { session } from '../session/session';
import { acceptLanguage, fixedHeaders } from './headers';
import { type HttpReply, type Transport, transport } from './transport';

const TIMEOUT_MS = 30_000;
/** "Too slow" and "too often" ask to come back later: they say nothing about the token. */
const COME_BACK_LATER = [408, 429];

/** Its message is for the learner. `refused` tells whether the service said no: only then is the session over. */
export class RefreshError extends Error {
  refused: boolean;

  constructor(message: string, refused: boolean) {
    super(message);
    this.name = 'RefreshError';
    this.refused = refused;
  }
}

/** Runs one token refresh at a time, in all tabs: every request that failed meanwhile shares its outcome. */
export class RefreshTokenController {
  static instance = new RefreshTokenController(transport);

  private running: Promise<void> | undefined;
  private transport: Transport;

  constructor(by: Transport) {
    this.transport = by;
  }

  get isRefreshing(): boolean {
    return this.running !== undefined;
  }

  /** Settles once the new tokens are stored; fails with a `RefreshError`. */
  waitingRefreshToken(): Promise<void> {
    this.running ??= this.refresh().finally(() => {
      this.running = undefined;
    });
    return this.running;
  }

  private async refresh(): Promise<void> {
    const refreshToken = session.token(StorageKey.REFRESH_TOKEN);
    const { number } = session;
    const isRenewed = (): boolean => {
      const stored = session.token(StorageKey.REFRESH_TOKEN);
      // A learner who signed out meanwhile, or somebody else who signed in, must not get these tokens.
      if (session.number !== number || !stored) throw new RefreshError('', false);
      return stored !== refreshToken;
    };
    // The service may take each token only once: while one tab renews the session, the others wait for what it stores.
    await inTurn(async () => {
      if (isRenewed()) return;
      const { status, body } = await this.request(refreshToken);
      // Where tabs can't wait for each other, another one may have been quicker: its tokens are the ones that count.
      if (isRenewed()) return;
      if (status >= 400) {
        throw new RefreshError(body.message ?? '', status < 500 && !COME_BACK_LATER.includes(status));
      }
      const tokens = fill(Tokens, body.data);
      if (!tokens) throw new RefreshError('', true);
      session.renew(tokens);
    }, TIMEOUT_MS);
  }

  private async request(refresh_token: string): Promise<HttpReply> {
    const headers = {
      ...fixedHeaders,
      Authorization: `Bearer ${session.token(StorageKey.ACCESS_TOKEN)}`,
      'Accept-Language': acceptLanguage(),
      'Content-Type': 'application/json',
    };
    const url = `${Config.API_URL}/v1.2/auth/refresh-token`;
    const body = JSON.stringify({ refresh_token });
    try {
      return await this.transport({ method: 'POST', url, headers, body, timeout: TIMEOUT_MS });
    } catch {
      throw new RefreshError($t('internet.unknown-error'), false);
    }
  }
}
