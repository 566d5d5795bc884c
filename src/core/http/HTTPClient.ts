import axios, { type AxiosError, type AxiosInstance, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

import { $t } from '@/i18n';
import { loadString } from '@/platform/storage';

import { ERROR_CODE } from '../model/errorCodes';
import { ApiError } from './ApiError';
import type { Envelope } from './Envelope';
import { acceptLanguage, fixedHeaders } from './headers';
import { RefreshError, RefreshTokenController } from './RefreshTokenController';

export type Query = Record<string, string | number | boolean | null | undefined>;

const RETRIES = 3;
const RETRY_DELAY = 2000;

interface Request extends InternalAxiosRequestConfig {
  retries?: number;
  isReplay?: boolean;
  /** Set when the session ended over this request: sending it again could only fail. */
  isSessionOver?: boolean;
}

type Failure = AxiosError<Envelope<unknown>> & { config: Request };

const bearerOf = (config: Request): string => String(config.headers.get('Authorization') ?? '').replace('Bearer ', '');

const isOffline = (): boolean => globalThis.navigator?.onLine === false;

/** Neither a reply nor a cause that tells what happened: the same request may well succeed a moment later. */
const isOfUnknownCause = (error: Failure): boolean =>
  !error.response && !isOffline() && !error.config.isSessionOver && error.code === 'ERR_NETWORK';

/** Speaks to one base address of the service: bearer token, language, retries, token refresh and one error shape. */
export class HTTPClient {
  readonly instance: AxiosInstance;
  getIsAuthorized = (): boolean => false;
  /** Told that the session of this access token is over. */
  refreshTokenCallback?: (refusedToken: string) => void;
  /** Sees every failed exchange before anything is done about it. */
  onFailure?: (error: AxiosError<Envelope<unknown>>) => void;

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
    this.accessTokenKey = accessTokenKey;
    this.refreshTokenKey = refreshTokenKey;
    this.refresher = refresher;
    this.instance = axios.create({ baseURL: url, timeout, headers: fixedHeaders });
    this.instance.interceptors.request.use((config) => this.sign(config));
    this.instance.interceptors.response.use(undefined, (error: Failure) => this.recover(error));
  }

  get = <T>(path: string, params?: Query, retries = RETRIES) => this.send<T>({ method: 'get', url: path, params, retries });
  post = <T>(path: string, data?: unknown) => this.send<T>({ method: 'post', url: path, data });
  put = <T>(path: string, data?: unknown) => this.send<T>({ method: 'put', url: path, data });
  patch = <T>(path: string, data?: unknown) => this.send<T>({ method: 'patch', url: path, data });
  delete = <T>(path: string, params?: Query) => this.send<T>({ method: 'delete', url: path, params });

  private async send<T>(request: Partial<Request>): Promise<Envelope<T>> {
    try {
      return (await this.instance.request<Envelope<T>>(request)).data;
    } catch (error) {
      throw toApiError(error as Failure);
    }
  }

  private sign(config: Request): Request {
    const token = this.accessTokenKey && loadString(this.accessTokenKey);
    if (token && !config.isReplay) config.headers.set('Authorization', `Bearer ${token}`);
    config.headers.set('Accept-Language', acceptLanguage());
    return config;
  }

  private async recover(error: Failure): Promise<AxiosResponse> {
    if (!error.config) throw error;
    this.onFailure?.(error);
    const status = error.response?.status;
    if (status === 403 && this.getIsAuthorized()) throw this.endSession(error);
    if (status === 401 && error.response?.data?.error_code !== ERROR_CODE.AUTH_SIGN_IN_USER_BUSY) return this.renew(error);
    return this.retry(error);
  }

  private async renew(error: Failure): Promise<AxiosResponse> {
    if (!loadString(this.refreshTokenKey)) {
      this.refreshTokenCallback?.(bearerOf(error.config));
      throw error;
    }
    if (error.config.isReplay) throw error;
    try {
      await this.refresher.waitingRefreshToken();
    } catch (failure) {
      throw failure instanceof RefreshError && failure.refused ? this.endSession(error) : withoutReply(error);
    }
    const config: Request = { ...error.config, isReplay: true };
    config.headers.set('Authorization', `Bearer ${loadString(this.accessTokenKey)}`);
    return this.instance.request(config);
  }

  private async retry(error: Failure): Promise<AxiosResponse> {
    const budget = error.config.retries ?? RETRIES;
    if (budget <= 0 || !isOfUnknownCause(error)) throw error;
    await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY));
    return this.instance.request({ ...error.config, retries: budget - 1 } as Request);
  }

  /** The caller sees a failure without a reply: the learner is about to see the welcome screen, not a message. */
  private endSession(error: Failure): Failure {
    this.refreshTokenCallback?.(bearerOf(error.config));
    return withoutReply(error);
  }
}

function withoutReply(error: Failure): Failure {
  error.config.isSessionOver = true;
  error.response = undefined;
  error.code = 'ERR_NETWORK';
  return error;
}

function toApiError(error: Failure): ApiError {
  const body = error.response?.data;
  if (body?.message) return new ApiError(body.message, body.error_code);
  if (error.response || error.code === 'ECONNABORTED') {
    return new ApiError(error.message || $t('internet.unknown-error'));
  }
  return new ApiError($t('internet.unknown-error'), ERROR_CODE.SERVER_ERROR);
}
