import { type Success, v1 } from '@/core/http';
import type { UserRecord } from '@/core/model/records';
import { session } from '@/core/session/session';
import { write } from '@/core/write';
import { analytics } from '@/platform/analytics';

import { getDeviceInfo } from './clientInfo';
import { genTrackingEventName, getEvents, type MarketingEvent } from './marketingEvents';

export interface TrackingEventRecord {
  event_name: string;
  /** Milliseconds since the epoch. */
  event_time: number;
  data?: object;
  /** The route on screen when it happened. */
  screen?: string;
}

const post = write(async (data: TrackingEventRecord[], isSignedIn: boolean) => {
  const body = { data, client_info: await getDeviceInfo(), nonce: String(Date.now()) };
  return v1.post(isSignedIn ? '/tr/auth-rec' : '/tracking/events', body);
}, 'tell');

/** Reports what happens: events to the service's own endpoint, marketing names to the outside analytics services. */
export const TrackingService = {
  /** Never fails towards its caller: an event that can't be sent is dropped. */
  async log(event?: TrackingEventRecord, isSignedIn = true): Promise<Success<unknown> | undefined> {
    if (!event) return undefined;
    return post([event], isSignedIn).catch(() => undefined);
  },

  /** Fails when the service did not take the events, so that the caller can keep them. */
  logs: (events: TrackingEventRecord[], isSignedIn = true): Promise<Success<unknown>> => post(events, isSignedIn),

  logForTest: (event: TrackingEventRecord) => TrackingService.log(event, true),

  async marketing(name: string): Promise<void> {
    analytics.logEvent(genTrackingEventName(name));
  },

  /** `isGlobal` tells the learner's path, and with it the prefix of the names. */
  async logMKT(key: MarketingEvent | `User_Purchase_${string}`, isGlobal = true): Promise<void> {
    getEvents(key, isGlobal).forEach(analytics.logEvent);
  },

  setUserProperties(user?: Pick<UserRecord, 'id' | 'email' | 'phone'>): void {
    if (!user) return analytics.setUser();
    const { number } = session;
    void getDeviceInfo().then((properties) => {
      // By now the learner may have signed out.
      if (number !== session.number) return;
      analytics.setUser({ id: String(user.id), email: user.email ?? '', phone: user.phone ?? '', properties });
    });
  },
};

session.onEnd(() => TrackingService.setUserProperties());
