import type { SubscriptionPackage } from '@/core/model/paymentRecords';
import { counted, dollarText } from '@/core/text';

import { isTrial } from './plans';

export const lengthOf = ({ time_amount }: Pick<SubscriptionPackage, 'time_amount'>): string =>
  counted(time_amount, 'month');

/** What a plan says of itself. Prices stand as the service gives them. */
export function planTexts(plan: SubscriptionPackage) {
  const { price, session_price } = plan.initial_price;
  const each = dollarText(session_price);
  return {
    name: isTrial(plan) ? 'Trial' : lengthOf(plan),
    sessions: counted(plan.session_amount, 'session'),
    price: dollarText(price),
    sessionPrice: each && `${each}/session`,
    saving: plan.discount === 0 ? undefined : `Save ${plan.discount}%`,
  };
}
