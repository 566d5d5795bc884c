import type { Envelope, Success } from '../model/records';

export type { Envelope, Success };

/** A success status can still carry a refusal: only the code 0 is success. */
export const isSuccess = <T>(reply: Envelope<T> | undefined): reply is Success<T> => reply?.error_code === 0;
