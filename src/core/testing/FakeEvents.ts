import { Signal } from '@/platform/Signal';

/** Events of the service that a test sends. */
export class FakeEvents {
  topics: string[] = [];
  private signals: Record<string, Signal<never>> = {};

  on = (event: string, listener: (payload: never) => void): (() => void) =>
    (this.signals[event] ??= new Signal<never>()).listen(listener);
  subscribe = (topic: string): void => void this.topics.push(topic);
  unsubscribe = (topic: string): void => void (this.topics = this.topics.filter((other) => other !== topic));
  getIsConnected = (): boolean => true;

  send(event: string, payload: object): void {
    this.signals[event]?.emit(payload as never);
  }
}
