import { expect, test } from 'vitest';

import { fill } from '@/core/model/blank';
import { PreviewPurchased, SubscriptionPackage } from '@/core/model/paymentRecords';

import { TeacherPricing, TimePricing } from '../enums';
import { reductionOf, summaryOf, totalText } from './summaryOf';

const initial_price = { price: 96.5, original_price: 120 };
const plan = (fields: object) => fill(SubscriptionPackage, { time_amount: 3, initial_price, ...fields })!;

test.each([
  ['with a discount', { discount: 20 }, ['3 months ($120)', '20%']],
  ['for one month', { time_amount: 1 }, ['1 month ($120)']],
  ['for a trial', { tags: [{ name: 'Popular' }, { name: 'Trial Package' }] }, ['Trial Package ($96.5)']],
  ['with another tag', { tags: [{ name: 'Trial package' }] }, ['3 months ($120)']],
])('the checkout sums up a plan %s', (_, fields, texts) => {
  const rows = summaryOf(plan(fields), TeacherPricing.FILIPINO, TimePricing.TWENTY_FIVE).map(([, value]) => value);
  expect(rows).toEqual(['25 minutes / session', 'Filipinos', ...texts]);
});

test('several vouchers show what they take off together; the total is then that of the service', () => {
  const preview = fill(PreviewPurchased, { promotions: [{ amount: 10.2 }, { amount: 5.1 }], total_price: 81 })!;
  expect([reductionOf(preview), totalText(plan({}), preview)]).toEqual(['15.3$', '81']);
  expect(totalText(plan({}), undefined)).toBe('$96.5');
});
