import { isUnanswered } from './http';

/**
 * For what the service would keep twice. A try without an answer may have arrived, and only the answer been lost: before
 * it is called failed, and before the same is sent again, whatever came in between, it is looked for. `keyOf` tells by
 * what the same is known, if not by all of it.
 */
export function sendOnce<Content, Kept>(
  send: (content: Content) => Promise<Kept>,
  find: (content: Content) => Promise<Kept | undefined>,
  keyOf: (content: Content) => string = JSON.stringify,
): (content: Content) => Promise<Kept> {
  const inDoubt = new Set<string>();
  return async (content) => {
    const key = keyOf(content);
    const look = () => find(content).catch(() => undefined);
    const known = inDoubt.has(key) ? await look() : undefined;
    try {
      const kept = known ?? (await send(content));
      inDoubt.delete(key);
      return kept;
    } catch (error) {
      // What was refused has not arrived.
      if (!isUnanswered(error)) throw error;
      inDoubt.add(key);
      const arrived = await look();
      if (arrived === undefined) throw error;
      inDoubt.delete(key);
      return arrived;
    }
  };
}
