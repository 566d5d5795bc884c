import { isDevelopment } from '@/core/config/isDevelopment';
import { State } from '@/core/State';

export interface RelayedEvent {
  type: string;
  data: unknown;
  time: number;
}

const KEPT = 50;

/** The latest events, newest first, for the workbench; released apps keep nothing. */
export const MQTTDebugRelay = {
  events: new State<readonly RelayedEvent[]>([]),
  send(type: string, data?: unknown): void {
    if (!isDevelopment) return;
    this.events.set([{ type, data, time: Date.now() }, ...this.events.get().slice(0, KEPT - 1)]);
  },
};
