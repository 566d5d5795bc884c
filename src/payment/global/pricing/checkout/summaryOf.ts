import type { PreviewPurchased, SubscriptionPackage } from '@/core/model/paymentRecords';

import { TeacherPricing, type TimePricing } from '../enums';
import { isTrial } from '../plans';
import { lengthOf } from '../planTexts';

const nameOf = (plan: SubscriptionPackage): string =>
  isTrial(plan)
    ? `Trial Package ($${plan.initial_price.price})`
    : `${lengthOf(plan)} ($${plan.initial_price.original_price})`;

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

/** Sums of cents can end in 0.0000000000001. */
export const reductionOf = ({ promotions }: PreviewPurchased): string =>
  `${Number(promotions.reduce((sum, { amount }) => sum + amount, 0).toPrecision(12))}$`;

/** With a voucher it is the service's own sum. */
export const totalOf = (plan: SubscriptionPackage, preview: PreviewPurchased | undefined): string =>
  preview ? `${preview.total_price}` : `$${plan.initial_price.price}`;
