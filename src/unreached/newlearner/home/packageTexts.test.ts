/*
 * Checks the texts of a package: singular and plural, a discount, and the trial.
 */
import { expect, test } from 'vitest';

import { fill } from '@/core/model/blank';
import { SubscriptionPackage } from '@/core/model/paymentRecords';

import { packageTexts } from './packageTexts';

// Fields that a case doesn't name are left to `fill`. Without a discount `saving` must be
// undefined.
test.each([
  [{ time_amount: 1, session_amount: 1 }, ['1 month', '1 lesson', undefined]],
  [{ time_amount: 3, session_amount: 12, discount: 15 }, ['3 months', '12 lessons', 'Save 15%']],
  [{ name: 'Trial package Popular', time_amount: 1, session_amount: 2 }, ['Trial Lesson', '2 lessons', undefined]],
])('%j', (fields, texts) => {
  const { title, lessons, saving } = packageTexts(fill(SubscriptionPackage, fields)!);
  expect([title, lessons, saving]).toEqual(texts);
});
