import { $t } from '@/i18n';

import { ERROR_CODE } from '../model/errorCodes';

/** What a failed call raises: a message for the learner and, where the service sent one, its code. */
export class ApiError extends Error {
  constructor(message: string, errorCode?: number) {
    super(message, errorCode === undefined ? undefined : { cause: { errorCode } });
    this.name = 'ApiError';
  }
}

/**
 * The session in which it was asked is over. Where the service has ended it, the learner reads why on the welcome page;
 * whoever is signed in by now has nothing to read.
 */
export class SessionOver extends ApiError {
  constructor(reason = '') {
    super(reason, ERROR_CODE.SERVER_ERROR);
    this.name = 'SessionOver';
  }
}

/** The service has dealt with what was asked, and says no: a refusal with a success status. */
export class Declined extends ApiError {
  override name = 'Declined';
}

/** Also of a failure that has gone through the store, which keeps only its name and message. */
export const isSessionOver = (error: unknown): boolean =>
  (error as { name?: string } | undefined)?.name === 'SessionOver';

/** The same for `Declined`. */
export const isDeclined = (error: unknown): boolean => (error as { name?: string } | undefined)?.name === 'Declined';

export const errorCodeOf = (error: unknown): number | undefined =>
  error instanceof ApiError ? (error.cause as { errorCode: number } | undefined)?.errorCode : undefined;

/** Whether the service has said no. Without a reply there is no code, or that of a broken service. */
export const isRefusal = (error: unknown): boolean =>
  (errorCodeOf(error) ?? ERROR_CODE.SERVER_ERROR) !== ERROR_CODE.SERVER_ERROR;

/** What was sent may have arrived, and only its answer been lost. What the learner before has sent concerns nobody. */
export const isUnanswered = (error: unknown): boolean => !isRefusal(error) && !isSessionOver(error);

/** There was no answer. Nothing else is blamed on the connection. */
export const noConnection = (errorCode?: number): ApiError => new ApiError($t('internet.unknown-error'), errorCode);

/** A refusal can come without a word: the learner still reads that something went wrong. Mistakes of ours have none. */
export const messageOf = (error: unknown): string =>
  (!(error instanceof TypeError) && (error as { message?: string } | undefined)?.message) || $t('error.default');
