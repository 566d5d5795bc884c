import { channel } from '../services';
import type { EventChannel } from './types';

/** The service's events, for components. What runs outside React hears them by `channel`. */
export const useMQTT = (): EventChannel => channel;
