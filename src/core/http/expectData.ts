import { ApiError } from './ApiError';
import type { Envelope } from './Envelope';
import { expectSuccess } from './expectSuccess';

/** What a reply brings. One that brings nothing is a failure, too, whatever its status says. */
export function expectData<T>(reply: Envelope<T>): NonNullable<T> {
  const { data } = expectSuccess(reply);
  if (!data) throw new ApiError('');
  return data;
}
