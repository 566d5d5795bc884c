import { Declined } from './ApiError';
import { type Envelope, isSuccess, type Success } from './Envelope';

/** Raises a refusal that came with a success status, like any other refusal. */
export function expectSuccess<T>(reply: Envelope<T>): Success<T> {
  if (isSuccess(reply)) return reply;
  throw new Declined(reply.message ?? '', reply.error_code);
}
