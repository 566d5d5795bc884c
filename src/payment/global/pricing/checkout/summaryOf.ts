import type { PreviewPurchased, SubscriptionPackage } from '@/core/model/paymentRecords';
import { dollarText } from '@/core/text';

import { TeacherPricing, type TimePricing } from '../enums';
import { isTrial } from '../plans';
import { lengthOf } from '../planTexts';

function nameOf(plan: SubscriptionPackage): string {
  const { price, original_price } = plan.initial_price;
  const [name, amount] = isTrial(plan) ? ['Trial Package', price] : [lengthOf(plan), original_price];
  const cost = dollarText(amount);
  return cost ? `${name} (${cost})` : name;
}

/** What the learner has chosen, each with its label. */
export const summaryOf = (
  plan: SubscriptionPackage,
  teacher?: TeacherPricing,
  time?: TimePricing,
): [string, string][] => [
  ['Time', `${time} minutes / session`],
  ['Teacher', teacher === TeacherPricing.NATIVE ? 'Native' : 'Filipinos'],
  ['Your plan', nameOf(plan)],
  ...(plan.discount === 0 ? [] : [['Save', `${plan.discount}%`] satisfies [string, string]]),
];

/** What the vouchers take off, if that is known of each. */
export function reductionOf({ promotions }: PreviewPurchased): string | undefined {
  const amounts = promotions.flatMap(({ amount }) => amount ?? []);
  if (amounts.length === 0 || amounts.length < promotions.length) return undefined;
  const sum = amounts.reduce((total, amount) => total + amount);
  // Sums of cents can end in 0.0000000000001.
  return dollarText(Number(sum.toPrecision(12)), 'behind');
}

/** With a voucher it is the service's own sum. */
export const totalOf = (plan: SubscriptionPackage, preview: PreviewPurchased | undefined): number | undefined =>
  preview ? preview.total_price : plan.initial_price.price;

export function totalText(plan: SubscriptionPackage, preview: PreviewPurchased | undefined): string | undefined {
  const total = totalOf(plan, preview);
  return preview ? total?.toString() : dollarText(total);
}
