import { expect, test } from 'vitest';

import { fill } from '@/core/model/blank';
import { PackageTag, PaymentStatus } from '@/core/model/enums';
import { PackageInfo } from '@/core/model/paymentRecords';

import { purchaseEvents } from './purchaseEvents';

const { SUCCESS, WAITING_PAYMENT, WAITING_FULFILLMENT } = PaymentStatus;
const months = (time_amount: number) => fill(PackageInfo, { time_amount, base_time: 'month' })!;
const trial = { ...months(1), tags: [PackageTag.TRIAL_PACKAGE] };

test.each([
  ['a first course', SUCCESS, months(6), false, ['User_Purchase_6month_Done', 'User_Purchase_all_Done']],
  [
    'another course',
    SUCCESS,
    months(3),
    true,
    ['User_Purchase_3month_Done', 'User_Purchase_all_Done', 'Upgrade_user_3month'],
  ],
  ['a length of its own', SUCCESS, months(12), true, ['User_Purchase_12month_Done', 'User_Purchase_all_Done']],
  ['no length', SUCCESS, months(0), true, []],
  ['a trial lesson', SUCCESS, trial, true, ['User_Pay_Test_Done']],
  ['a course that waits for its payment', WAITING_PAYMENT, months(3), true, []],
  ['a course that waits for the service', WAITING_FULFILLMENT, months(3), true, []],
])('%s', (_, status, package_info, isUpgrade, events) => {
  expect(Object.values(purchaseEvents({ status, package_info }, isUpgrade)).flat()).toEqual(events);
});

test('nothing is told before the purchase is known', () => {
  expect(Object.values(purchaseEvents(undefined, true)).flat()).toEqual([]);
});
