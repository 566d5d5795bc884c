import type { Envelope, Success } from '../model/records';
import { ApiError, Declined } from './ApiError';

export type { Envelope, Success };

/** A success status can still carry a refusal: only the code 0 is success. */
export const isSuccess = <T>(reply: Envelope<T> | undefined): reply is Success<T> => reply?.error_code === 0;

/** Raises a refusal that came with a success status, like any other refusal. */
export function expectSuccess<T>(reply: Envelope<T>): Success<T> {
  if (isSuccess(reply)) return reply;
  throw new Declined(reply.message ?? '', reply.error_code);
}

/** What a reply brings. One that brings nothing is a failure, too, whatever its status says. */
export function expectData<T>(reply: Envelope<T>): NonNullable<T> {
  const { data } = expectSuccess(reply);
  if (!data) throw new ApiError('');
  return data;
}

/** What a reply brings, where a refusal means that there is nothing: it is neither raised nor told. */
export const accepted = <T>(reply: Envelope<T> | undefined): T | undefined =>
  isSuccess(reply) ? reply.data : undefined;

declare const unread: unique symbol;

/** The reply to a change. `write` reads it: whoever sends a change says there what it means if no answer comes. */
export interface Sent<T> {
  readonly [unread]: T;
}

/** Only for `write`, and where a code is no refusal, but tells what has come of it. */
export const replyTo = <T>(sent: Sent<T> | Envelope<T>): Envelope<T> => sent as unknown as Envelope<T>;
