import { $t } from '@/i18n';

import type { Content } from '../model/blank';
import { ERROR_CODE } from '../model/errorCodes';
import { session } from '../session/session';
import { wait } from '../wait';
import { ApiError, noConnection, SessionOver } from './ApiError';
import { type Ask, type Inquire, opened, type Query, type Tell } from './contract';
import type { Envelope, Sent } from './Envelope';
import { acceptLanguage, fixedHeaders } from './headers';
import { askOnce, forgetQuestions } from './questions';
import { type RefreshError, RefreshTokenController } from './RefreshTokenController';
import { type HttpReply, type HttpRequest, Silence, type Transport, transport } from './transport';

type Exchange = Pick<HttpRequest, 'method' | 'url' | 'body' | 'onProgress'> & { retries: number; timeout: number };

const RETRIES = 3;
const RETRIES_AFTER_MS = 2000;
const UPLOAD_TIMEOUT_MS = 60_000;

/** What these tell of the device changes no answer. */
const REPORTS = /\/(tr|tracking|push)\//;

/** Tells from then on whether the session is over to which the token belongs. */
function followSession(token: string): () => boolean {
  const { number } = session;
  return () => token !== '' && (session.number !== number || session.isLost());
}

/** What is absent is not sent. */
function queryText(query: Query = {}): string {
  const given = Object.entries(query).filter(([, value]) => value !== null && value !== undefined);
  const text = new URLSearchParams(given.map(([name, value]) => [name, String(value)])).toString();
  return text && `?${text}`;
}

/** Speaks to one base address of the service: bearer token, language, retries, token refresh and one error shape. */
export class HTTPClient {
  getIsAuthorized = (): boolean => false;
  /** Told that the session of this access token is over, and why, unless the caller gets the service's refusal. */
  refreshTokenCallback?: (refusedToken: string, reason?: string) => void;
  /** Sees every refusal before anything is done about it. */
  onRefusal?: (reply: HttpReply) => void;
  transport: Transport = transport;

  private url: string;
  private timeout: number;
  private accessTokenKey: string;
  private refreshTokenKey: string;
  private refresher: RefreshTokenController;

  constructor(
    url: string,
    timeout: number,
    accessTokenKey = '',
    refreshTokenKey = '',
    refresher = RefreshTokenController.instance,
  ) {
    this.url = url;
    this.timeout = timeout;
    this.accessTokenKey = accessTokenKey;
    this.refreshTokenKey = refreshTokenKey;
    this.refresher = refresher;
  }

  get: Ask = (path: string, query?: Query, blank?: unknown, retries = RETRIES) => {
    const question = path + queryText(query);
    const asker = `${acceptLanguage()} ${session.token(this.accessTokenKey)}`;
    return askOnce(`${this.address(question)} ${asker}`, () => this.send('GET', question, undefined, blank, retries));
  };

  post: Tell = (path: string, body?: unknown, blank?: unknown) => this.change('POST', path, body, blank);
  put: Tell = (path: string, body?: unknown, blank?: unknown) => this.change('PUT', path, body, blank);
  patch: Tell = (path: string, body?: unknown, blank?: unknown) => this.change('PATCH', path, body, blank);
  delete = (path: string): Promise<Sent<unknown>> => this.change('DELETE', path);

  inquire: Inquire = (path: string, body?: unknown, blank?: unknown) => this.send('POST', path, body, blank);

  /** A refusal comes back like a success, without `data`; nothing comes back when there was no reply. */
  async upload<Blank>(
    path: string,
    form: FormData,
    blank: Blank,
    onProgress?: (fraction: number) => void,
  ): Promise<Envelope<Content<Blank>> | undefined> {
    const exchange = { url: this.address(path), body: form, onProgress, timeout: UPLOAD_TIMEOUT_MS, retries: 0 };
    const reply = await this.exchange({ method: 'POST', ...exchange }).catch(() => undefined);
    return reply && opened(reply, blank);
  }

  private change = (...request: Parameters<HTTPClient['send']>): Promise<Sent<never>> =>
    this.send(...request) as Promise<never>;

  private async send(
    method: HttpRequest['method'],
    path: string,
    body?: unknown,
    blank?: unknown,
    retries = RETRIES,
  ): Promise<Envelope<never>> {
    const text = body === undefined ? undefined : JSON.stringify(body);
    const exchange = { method, url: this.address(path), body: text, timeout: this.timeout, retries };
    const isOver = followSession(session.token(this.accessTokenKey));
    try {
      const reply = await this.exchange(exchange);
      if (reply.status < 400 && (method === 'GET' || !isOver())) return opened(reply, blank) as Envelope<never>;
      const { message, error_code } = reply.body;
      throw message ? new ApiError(message, error_code) : new ApiError($t('error.default'));
    } catch (error) {
      // What one learner did, or was refused, is not for the next one to read.
      throw isOver() ? new SessionOver() : error;
    }
  }

  /** Some paths come without their leading slash. */
  private address = (path: string): string => `${this.url}/${path.replace(/^\//, '')}`;

  /** Gives the final reply, after a token refresh where one was needed; fails without a reply or a session. */
  private async exchange(exchange: Exchange, isReplay = false): Promise<HttpReply> {
    if (this.accessTokenKey && session.isLost()) throw new SessionOver();
    const token = session.token(this.accessTokenKey);
    // What one learner asked for must not be sent again in the name of the next.
    const isOver = followSession(token);
    const reply = await this.deliver(exchange, token, isOver);
    if (reply.status < 400) return reply;
    this.onRefusal?.(reply);

    if (reply.status === 403 && this.getIsAuthorized()) throw this.endSession(token, reply.body.message);
    const isBusyElsewhere = reply.body.error_code === ERROR_CODE.AUTH_SIGN_IN_USER_BUSY;
    if (reply.status !== 401 || isBusyElsewhere || isReplay || isOver()) return reply;
    if (!session.token(this.refreshTokenKey)) {
      this.refreshTokenCallback?.(token);
      return reply;
    }
    // Another request, or another tab, may have renewed the tokens since.
    const isRenewed = session.token(this.accessTokenKey) !== token;
    if (!isRenewed) await this.refresh(token);
    return this.exchange(exchange, !isRenewed);
  }

  private async refresh(token: string): Promise<void> {
    try {
      await this.refresher.waitingRefreshToken();
    } catch (error) {
      const { message, refused } = error as RefreshError;
      throw refused ? this.endSession(token, message) : new ApiError(message, ERROR_CODE.SERVER_ERROR);
    }
  }

  /** Tries again as long as nothing tells why there was no reply. */
  private async deliver({ retries, ...request }: Exchange, token: string, isOver: () => boolean): Promise<HttpReply> {
    const headers = {
      ...fixedHeaders,
      'Accept-Language': acceptLanguage(),
      ...(token && { Authorization: `Bearer ${token}` }),
      ...(typeof request.body === 'string' && { 'Content-Type': 'application/json' }),
    };
    for (let left = retries; ; left--) {
      try {
        return await this.transport({ ...request, headers });
      } catch (silence) {
        const reason = silence instanceof Silence ? silence.reason : 'unknown';
        // What changes something may have arrived, and only its answer got lost: `write` says what then.
        const isFinal = reason === 'timeout' || (reason === 'broken' && request.method !== 'GET');
        if (isFinal) throw noConnection();
        if (reason === 'offline' || left <= 0) throw noConnection(ERROR_CODE.SERVER_ERROR);
      } finally {
        if (request.method !== 'GET' && !REPORTS.test(request.url)) forgetQuestions();
      }
      await wait(RETRIES_AFTER_MS);
      if (isOver()) throw new SessionOver();
    }
  }

  /** The learner is about to see the welcome screen. */
  private endSession(token: string, reason?: string): ApiError {
    this.refreshTokenCallback?.(token, reason);
    return new SessionOver(reason);
  }
}
