import { network } from '@/platform/network';

/**
 * Asks at once, and with every new connection until there has been an answer. Where it matters, also every so many
 * milliseconds: a network can be there and lead nowhere. Returns the end.
 */
export function untilAnswered(ask: () => Promise<unknown>, every?: number): () => void {
  const attempt = () => void ask().then(stop, () => undefined);
  const forget = network.onReturn(attempt);
  const timer = every && setInterval(attempt, every);
  const stop = () => {
    forget();
    if (timer) clearInterval(timer);
  };
  attempt();
  return stop;
}
