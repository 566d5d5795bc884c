import type { Envelope, Success } from '../model/records';

export type { Envelope, Success };

/** A success status can still carry a refusal: only the code 0 is success. */
export const isSuccess = <T>(reply: Envelope<T> | undefined): reply is Success<T> => reply?.error_code === 0;

declare const unread: unique symbol;

/** The reply to a change. `write` reads it: whoever sends a change says there what it means if no answer comes. */
export interface Sent<T> {
  readonly [unread]: T;
}

/** Only for `write`, and where a code is no refusal, but tells what has come of it. */
export const replyTo = <T>(sent: Sent<T> | Envelope<T>): Envelope<T> => sent as unknown as Envelope<T>;
