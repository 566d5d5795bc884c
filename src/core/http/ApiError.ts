import { $t } from '@/i18n';

import { ERROR_CODE } from '../model/errorCodes';

/** What a failed call raises: a message for the learner and, where the service sent one, its code. */
export class ApiError extends Error {
  constructor(message: string, errorCode?: number) {
    super(message, errorCode === undefined ? undefined : { cause: { errorCode } });
    this.name = 'ApiError';
  }
}

/** The session in which it was asked is over: whoever is signed in now has nothing to read. */
export class SessionOver extends ApiError {
  constructor() {
    super('The session is over', ERROR_CODE.SERVER_ERROR);
    this.name = 'SessionOver';
  }
}

export const errorCodeOf = (error: unknown): number | undefined =>
  error instanceof ApiError ? (error.cause as { errorCode: number } | undefined)?.errorCode : undefined;

/** Whether the service has said no. Without a reply there is no code, or that of a broken service. */
export const isRefusal = (error: unknown): boolean =>
  (errorCodeOf(error) ?? ERROR_CODE.SERVER_ERROR) !== ERROR_CODE.SERVER_ERROR;

/** A refusal can come without a word: the learner still reads that something went wrong. */
export const messageOf = (error: unknown): string =>
  (error as { message?: string } | undefined)?.message || $t('internet.unknown-error');
