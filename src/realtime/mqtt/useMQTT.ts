import { channel } from '../services';
import type { EventChannel } from './types';

/** The service's events. */
export const useMQTT = (): EventChannel => channel;
