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
    try {
      const kept = known ?? (await send(content));
      isInDoubt = false;
      return kept;
    } catch (error) {
      // What was refused has not arrived.
      if (!isRefusal(error)) isInDoubt = true;
      throw error;
    }
  };
}
