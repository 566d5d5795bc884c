import { network } from '@/platform/network';

/** No request takes longer. */
const ASKS_EVERY_MS = 15_000;

/**
 * Asks at once, and again with every new connection until there is an answer. What is urgent is also asked again every
 * 15 seconds, as the service can fail without the network being gone. Returns what ends this.
 */
export function untilAnswered(ask: () => Promise<unknown>, { isUrgent = false } = {}): () => void {
  const attempt = () => void ask().then(stop, () => undefined);
  const forget = network.onReturn(attempt);
  const timer = isUrgent ? setInterval(attempt, ASKS_EVERY_MS) : undefined;
  const stop = () => {
    forget();
    clearInterval(timer);
  };
  attempt();
  return stop;
}
