import type { Envelope, Success } from './Envelope';
import { expectSuccess } from './expectSuccess';
import { isUnanswered } from './isUnanswered';

/** For a change that is the same when it arrives twice: if its answer got lost, it is sent once more. */
export async function expectAnswer<T>(send: () => Promise<Envelope<T>>): Promise<Success<T>> {
  try {
    return expectSuccess(await send());
  } catch (error) {
    if (!isUnanswered(error)) throw error;
    return expectSuccess(await send());
  }
}
