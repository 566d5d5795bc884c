import { useEffect } from 'react';

import type { PurchasedPackage } from '@/core/model/paymentRecords';
import { useIsUserPurchasedCourseMonth } from '@/core/store/segments';
import { TrackingService } from '@/shell/tracking';

import { purchaseEvents } from './purchaseEvents';

type Events = ReturnType<typeof purchaseEvents>['course'];

/** The same purchase, fetched anew, is no news. */
function useReport(events: Events): void {
  const names = events.join();
  useEffect(() => {
    for (const event of events) void TrackingService.logMKT(event);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [names]);
}

/** Tells marketing of a purchase once it has succeeded. */
export function TrackingPricingGlobal({ detail }: { detail?: PurchasedPackage }): null {
  const { course, trial, upgrade } = purchaseEvents(detail, useIsUserPurchasedCourseMonth());
  useReport(course);
  useReport(trial);
  useReport(upgrade);
  return null;
}
