import { network } from '@/platform/network';

import { channel } from '../services';
import { MQTTTopic } from './types';

/** Calls when something has changed for the learner, and when the network is back: nobody knows what was missed. */
export function onNews(hear: () => void): () => void {
  // The channel tells of the network, too, but only where it has noticed.
  const stops = [channel.on(MQTTTopic.uiBlockChanged, hear), network.onReturn(hear)];
  return () => stops.forEach((stop) => stop());
}
