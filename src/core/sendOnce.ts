import { isRefusal } from './http';

/**
 * For what the service would keep twice. A try that failed may have arrived, and only its answer been lost: the next one
 * looks for it before it sends anything.
 */
export function sendOnce<Content, Kept>(
  send: (content: Content) => Promise<Kept>,
  find: (content: Content) => Promise<Kept | undefined>,
): (content: Content) => Promise<Kept> {
  let isInDoubt = false;
  return async (content) => {
    const known = isInDoubt ? await find(content).catch(() => undefined) : undefined;
    const wasInDoubt = isInDoubt;
    isInDoubt = true;
    try {
      const kept = known ?? (await send(content));
      isInDoubt = false;
      return kept;
    } catch (error) {
      // That is an answer, too: an older one of the same kind is not what was refused.
      if (isRefusal(error)) isInDoubt = wasInDoubt;
      throw error;
    }
  };
}
