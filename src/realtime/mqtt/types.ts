import type { EventName } from './MQTTTopic';
import type { Payload } from './payloads';

export { MQTTTopic } from './MQTTTopic';

/** The service's events by name (`MQTTTopic`). Listeners stay registered through every change of connection and learner. */
export interface EventChannel {
  /** Listeners of one event run in the order of their registration; one that fails stops no other. Returns the removal. */
  on<Event extends EventName>(event: Event, listener: (payload: Payload<Event>) => void): () => void;
  /** Until `unsubscribe`, also on later connections of the same learner. */
  subscribe(topicFilter: string): void;
  unsubscribe(topicFilter: string): void;
  /** Looks at the connection now, and connects again when it is gone. */
  onReconnect(): void;
  /** Raises an event of the app's own, with an empty object as payload. */
  manualPushEvent(event: EventName): void;
  getIsConnected(): boolean;
}
