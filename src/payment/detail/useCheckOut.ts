import { ApiError } from '@/core/http';
import type { PurchasedPackage } from '@/core/model/paymentRecords';
import { useIsGlobalUser } from '@/core/store/segments';
import { useWayOn } from '@/shell/router';

import { paymentMeans, wayToPay } from './paymentMeans';

/** Leads to the page where a purchase is paid. What isn't known of it yet is asked for first. */
export function useCheckOut(known: PurchasedPackage | undefined, ask: () => Promise<PurchasedPackage>) {
  const isGlobal = useIsGlobalUser();
  return useWayOn(async () => {
    const way = known && wayToPay(known, isGlobal);
    if (way) return way;
    const purchase = await ask();
    const found = wayToPay(purchase, isGlobal);
    // Paid by now, or by a transfer: the purchase itself says so.
    if (!found && paymentMeans(purchase) === 'page') throw new ApiError('');
    return found;
  });
}
