import type { FromPushService } from '../../src/platform/push/types.ts';

type Delivery = Extract<FromPushService, { type: 'message' | 'link' }>;
type Deliver = (delivery: Delivery) => void;

const WAITS_MS = 30_000;

/** Brings pushes and links to the browsers of a learner, which are known by the push tokens that they register. */
export class Pushes {
  private readonly owners = new Map<string, number>();
  private readonly listeners = new Map<Deliver, string>();
  private waiting: { learnerId: number; delivery: Delivery; until: number }[] = [];

  /** A token belongs to the learner who registered it last. */
  register(learnerId: number, token: string): void {
    this.owners.set(token, learnerId);
    this.deliverWaiting();
  }

  unregister(learnerId: number, token: string): void {
    if (this.owners.get(token) === learnerId) this.owners.delete(token);
  }

  /** Returns what ends the listening. */
  listen(token: string, deliver: Deliver): () => void {
    this.listeners.set(deliver, token);
    this.deliverWaiting();
    return () => this.listeners.delete(deliver);
  }

  /** What no browser receives now waits a while for the learner's next one. */
  send(learnerId: number, delivery: Delivery, until = Date.now() + WAITS_MS): void {
    const receivers = [...this.listeners].filter(([, token]) => this.owners.get(token) === learnerId);
    receivers.forEach(([deliver]) => deliver(delivery));
    if (receivers.length === 0) this.waiting.push({ learnerId, delivery, until });
  }

  private deliverWaiting(): void {
    const { waiting } = this;
    this.waiting = [];
    for (const { learnerId, delivery, until } of waiting) {
      if (until > Date.now()) this.send(learnerId, delivery, until);
    }
  }
}
