import type { EventChannel } from '@/realtime/mqtt/types';
import type { Track } from '@/shell/tracking';

import { GROUP_TALK_EVENTS } from '../trackedEvents';

const LOOKS_EVERY_MS = 10_000;

/** Reports when the connection for the service's events comes or goes. Returns what ends this. */
export function reportConnection(channel: Pick<EventChannel, 'getIsConnected'>, track: Track): () => void {
  let before: boolean | undefined;
  const checks = setInterval(() => {
    const isConnectedMQTT = channel.getIsConnected();
    if (isConnectedMQTT !== before) track(GROUP_TALK_EVENTS.MQTT_CONNECTION, { isConnectedMQTT });
    before = isConnectedMQTT;
  }, LOOKS_EVERY_MS);
  return () => clearInterval(checks);
}
