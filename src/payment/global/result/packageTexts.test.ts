import { expect, test } from 'vitest';

import { fill } from '@/core/model/blank';
import { PackageTag } from '@/core/model/enums';
import { PackageInfo } from '@/core/model/paymentRecords';

import { packageTexts } from './packageTexts';

const initial_price = { price: 88, session_price: 2.2, original_price: 110 };
const bought = fill(PackageInfo, { time_amount: 3, session_amount: 40, discount: 20, initial_price })!;

test.each([
  ['3 months', '-20% 110$', {}],
  ['1 month', undefined, { time_amount: 1, discount: 0 }],
  ['Trial Package', '-20% 110$', { time_amount: 1, tags: [PackageTag.TRIAL_PACKAGE] }],
])('%s, with a discount: %s', (name, discount, differences) => {
  const { saving, ...texts } = packageTexts({ ...bought, ...differences });
  expect(texts).toEqual({ name, sessions: '40 sessions x 2.2$', price: '88$' });
  expect(saving && `${saving.share} ${saving.before}`).toBe(discount);
});
