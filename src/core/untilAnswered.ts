import { network } from '@/platform/network';

/** Longer than a request takes at most. */
const AGAIN = 15_000;

/**
 * Asks at once, and with every new connection until there has been an answer. What is urgent is also asked again
 * meanwhile: a network can be there and lead nowhere. Returns the end.
 */
export function untilAnswered(ask: () => Promise<unknown>, { isUrgent = false } = {}): () => void {
  const attempt = () => void ask().then(stop, () => undefined);
  const forget = network.onReturn(attempt);
  const timer = isUrgent ? setInterval(attempt, AGAIN) : undefined;
  const stop = () => {
    forget();
    clearInterval(timer);
  };
  attempt();
  return stop;
}
