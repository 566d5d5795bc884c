import { isSessionOver } from './ApiError';
import { type Envelope, isSuccess, type Success } from './Envelope';
import { expectSuccess } from './expectSuccess';

/**
 * For a change that the service can tell of afterwards. Its answer can get lost; the browser by itself, or the next
 * press, then sends it again, and the second one may be refused because of the first. So before anything is called
 * failed, `look` asks whether it has been done, and gives what the lost answer would have brought.
 */
export async function expectDone<T>(
  change: Promise<Envelope<T>>,
  look: () => Promise<Envelope<T> | undefined>,
): Promise<Success<T>> {
  try {
    return expectSuccess(await change);
  } catch (error) {
    const found = isSessionOver(error) ? undefined : await look().catch(() => undefined);
    if (!found || !isSuccess(found)) throw error;
    return found;
  }
}
