import { network } from '@/platform/network';

/** Asks at once, and with every new connection until there has been an answer. Returns the end. */
export function untilAnswered(ask: () => Promise<unknown>): () => void {
  const attempt = () => void ask().then(stop, () => undefined);
  const stop = network.onReturn(attempt);
  attempt();
  return stop;
}
