import { ApiError } from './ApiError';
import { type Envelope, isSuccess } from './Envelope';

/** Raises a refusal that came with a success status, like any other refusal. */
export function expectSuccess<T>(reply: Envelope<T>): Envelope<T> {
  if (isSuccess(reply)) return reply;
  throw new ApiError(reply.message ?? '', reply.error_code);
}
