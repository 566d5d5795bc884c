import { useEffect } from 'react';

import { useUserInfo } from '@/core/store/accessors';
import { crashReports } from '@/platform/crashReports';
import { getDeviceID } from '@/platform/storage';
import { pushRegistration } from '@/realtime/services';
import { $router } from '@/shell/router';
import { TavoTrackingEventName, TrackingService } from '@/shell/tracking';

function reportOpening(): void {
  const screen = $router.current()?.name.toLowerCase();
  void TrackingService.log({ event_name: TavoTrackingEventName.APP_OPEN, event_time: Date.now(), screen });
  pushRegistration.registerToken();
}

/** What is told about a learner who is signed in, for as long as that lasts. */
export function useLearnerReports(): void {
  const { id, email = null, phone = null } = useUserInfo() ?? {};

  useEffect(() => {
    crashReports.setUser(id === undefined ? undefined : String(id), getDeviceID());
    TrackingService.setUserProperties(id === undefined ? undefined : { id, email, phone });
  }, [id, email, phone]);

  useEffect(() => {
    reportOpening();
    // The tracking service forgets the learner by itself.
    return () => crashReports.setUser(undefined, getDeviceID());
  }, []);
}
