import type { PaymentMethodInfo, PreviewPurchased } from '@/core/model/paymentRecords';
import { useIsGlobalUser } from '@/core/store/segments';
import { useWayOn } from '@/shell/router';

import { buyPackage } from '../../purchases/buyPackage';
import { orderOf } from './orderOf';
import { pageAfter } from './pageAfter';

/** Buys what the preview shows, and leads to where it is paid. */
export function useCheckout(preview: PreviewPurchased) {
  const isGlobal = useIsGlobalUser();
  return useWayOn(async (method: PaymentMethodInfo) => {
    const purchased = await buyPackage(orderOf(preview, method), preview.total_price);
    return purchased && pageAfter(purchased, isGlobal);
  });
}
