import axios, { type AxiosInstance } from 'axios';

import { Config } from '@/core/config';
import { loadString, saveString, StorageKey } from '@/platform/storage';

import type { Envelope } from './Envelope';
import { acceptLanguage, fixedHeaders } from './headers';

interface Tokens {
  access_token: string;
  refresh_token: string;
}

/** `refused` tells whether the service said no: only then is the session over. */
export class RefreshError extends Error {
  refused: boolean;

  constructor(message: string, refused: boolean) {
    super(message);
    this.name = 'RefreshError';
    this.refused = refused;
  }
}

/** Runs one token refresh at a time: every request that failed meanwhile shares its outcome. */
export class RefreshTokenController {
  static instance = new RefreshTokenController(
    axios.create({ baseURL: `${Config.API_URL}/v1.2`, timeout: 30_000, headers: fixedHeaders }),
  );

  private running: Promise<void> | undefined;
  private client: Pick<AxiosInstance, 'post'>;

  constructor(client: Pick<AxiosInstance, 'post'>) {
    this.client = client;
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
    const refreshToken = loadString(StorageKey.REFRESH_TOKEN);
    const tokens = await this.request(refreshToken);
    // A learner who signed out meanwhile, or somebody else who signed in, must not get these tokens.
    if (loadString(StorageKey.REFRESH_TOKEN) !== refreshToken) throw new RefreshError('Signed out', false);
    saveString(StorageKey.ACCESS_TOKEN, tokens.access_token);
    saveString(StorageKey.REFRESH_TOKEN, tokens.refresh_token);
  }

  private async request(refresh_token: string): Promise<Tokens> {
    try {
      const headers = {
        Authorization: `Bearer ${loadString(StorageKey.ACCESS_TOKEN)}`,
        'Accept-Language': acceptLanguage(),
      };
      const reply = await this.client.post<Envelope<Tokens | undefined>>('/auth/refresh-token', { refresh_token }, { headers });
      if (reply.data?.data?.access_token) return reply.data.data;
    } catch (error) {
      const { response, message } = error as { response?: { status: number; data?: Envelope<unknown> }; message: string };
      const refused = response !== undefined && response.status >= 400 && response.status < 500;
      throw new RefreshError(response?.data?.message || message, refused);
    }
    throw new RefreshError('Token not found', true);
  }
}
