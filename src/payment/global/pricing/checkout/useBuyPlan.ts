import { PurchasedNextAction } from '@/core/model/enums';
import type { PaymentMethodInfo, SubscriptionPackage } from '@/core/model/paymentRecords';
import { useWayOn } from '@/shell/router';

import { buyPackage } from '../../../purchases/buyPackage';
import { wayToPaymentPage } from '../../../purchases/wayToPaymentPage';
import { usePricingContext } from '../usePricingContext';
import { totalOf } from './summaryOf';

/** Orders a plan and leads to its payment page. A code that nobody has checked goes along: the service decides. */
export function useBuyPlan() {
  const { coupon, preview } = usePricingContext();
  return useWayOn(async (plan: SubscriptionPackage, { payment_method }: PaymentMethodInfo) => {
    const order = { package_id: plan.id, ...(coupon && { voucher_code: coupon }), payment_method };
    const purchase = await buyPackage(order, totalOf(plan, preview));
    if (purchase?.next_action !== PurchasedNextAction.FOLLOW_PAYMENT_URL) return undefined;
    const { id, payment_url } = purchase;
    return wayToPaymentPage({ id, payment_url, package_info: plan }, true);
  });
}
