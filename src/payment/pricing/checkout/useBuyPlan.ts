import { PurchasedNextAction } from '@/core/model/enums';
import type { PaymentMethodInfo, SubscriptionPackage } from '@/core/model/paymentRecords';
import { useWayOn } from '@/shell/router';

import { packageTime } from '../../purchase/packageTime';
import { buyPackage } from '../../purchase/buyPackage';

/** Orders a plan and leads to its payment page. A code that nobody has checked goes along: the service decides. */
export const useBuyPlan = () =>
  useWayOn(async (plan: SubscriptionPackage, { payment_method }: PaymentMethodInfo, coupon: string) => {
    const purchase = await buyPackage({
      package_id: plan.id,
      ...(coupon && { voucher_code: coupon }),
      payment_method,
    });
    if (purchase?.next_action !== PurchasedNextAction.FOLLOW_PAYMENT_URL) return undefined;
    return ['PricingWebView', { id: purchase.id, payment_url: purchase.payment_url, packageTime: packageTime(plan) }];
  });
