import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';

/** What a handler throws to refuse a request: the router turns it into an envelope with this status. */
export class Refusal extends Error {
  readonly code: number;
  readonly status: number;

  constructor(message: string, code: number, status = 400) {
    super(message);
    this.code = code;
    this.status = status;
  }
}

export const invalid = (message: string) => new Refusal(message, ERROR_CODE.REQUEST_VALIDATION_ERROR);
export const notFound = (message: string, code: number = ERROR_CODE.REQUEST_NOT_FOUND) => new Refusal(message, code);
