import type { SubscriptionPackage } from '@/core/model/paymentRecords';
import { counted } from '@/core/text';

import { isTrial } from './plans';

export const lengthOf = ({ time_amount }: Pick<SubscriptionPackage, 'time_amount'>): string =>
  counted(time_amount, 'month');

/** What a plan says of itself. Prices stand as the service gives them. */
export const planTexts = (plan: SubscriptionPackage) => ({
  name: isTrial(plan) ? 'Trial' : lengthOf(plan),
  sessions: counted(plan.session_amount, 'session'),
  price: `$${plan.initial_price.price}`,
  sessionPrice: `$${plan.initial_price.session_price}/session`,
  saving: plan.discount === 0 ? undefined : `Save ${plan.discount}%`,
});
