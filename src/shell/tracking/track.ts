import { TrackingService } from './TrackingService';

/** Reports something that happens at this moment. Nobody waits for it. */
export const track = (event_name: string, data?: object): void =>
  void TrackingService.log({ event_name, event_time: Date.now(), data });

export type Track = typeof track;
