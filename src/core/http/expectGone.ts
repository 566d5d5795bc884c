import { errorCodeOf, messageOf } from './ApiError';
import type { Envelope, Success } from './Envelope';
import { expectAnswer } from './expectAnswer';

/**
 * For what is to be deleted: if the service doesn't know it any more, that is as good. An earlier try may have arrived,
 * and only its answer been lost.
 */
export async function expectGone(
  remove: () => Promise<Envelope<unknown>>,
  notFound: number,
): Promise<Success<unknown>> {
  try {
    return await expectAnswer(remove);
  } catch (error) {
    if (errorCodeOf(error) !== notFound) throw error;
    return { error_code: 0, message: messageOf(error), data: null };
  }
}
