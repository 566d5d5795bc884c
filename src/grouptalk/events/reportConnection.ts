import type { EventChannel } from '@/realtime/mqtt/types';
import type { Track } from '@/shell/tracking';

import { GROUP_TALK_EVENTS } from '../media/events';

const PERIOD = 10_000;

/** Whether the service's events come through, each time that it changes. Returns the end. */
export function reportConnection(channel: Pick<EventChannel, 'getIsConnected'>, track: Track): () => void {
  let before: boolean | undefined;
  const checks = setInterval(() => {
    const isConnectedMQTT = channel.getIsConnected();
    if (isConnectedMQTT !== before) track(GROUP_TALK_EVENTS.MQTT_CONNECTION, { isConnectedMQTT });
    before = isConnectedMQTT;
  }, PERIOD);
  return () => clearInterval(checks);
}
