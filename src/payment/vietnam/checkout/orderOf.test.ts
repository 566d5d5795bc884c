import { expect, test } from 'vitest';

import type { PreviewPurchased } from '@/core/model/paymentRecords';

import { orderOf } from './orderOf';

test.each([
  [[], { package_id: 12, payment_method: 2 }],
  [['TAVO20', 'WELCOME'], { package_id: 12, payment_method: 2, voucher_code: 'TAVO20' }],
])('an order with the vouchers %j', (codes, order) => {
  const preview = { package_info: { id: 12 }, promotions: codes.map((code) => ({ code })) } as PreviewPurchased;
  expect(JSON.stringify(orderOf(preview, { payment_method: 2 }))).toBe(JSON.stringify(order));
});
