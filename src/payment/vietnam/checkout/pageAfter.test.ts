import { expect, test } from 'vitest';

import { PaymentStatus, PurchasedNextAction as Next } from '@/core/model/enums';
import type { PurchaseReply } from '@/core/model/paymentRecords';

import { pageAfter } from './pageAfter';

const reply = (next_action: number, time_amount = 3) =>
  ({ id: 7, next_action, payment_url: '/pay', package_info: { time_amount, base_time: 'month' } }) as PurchaseReply;
const paid = { ...reply(Next.SHOW_BANK_INFO), status: PaymentStatus.SUCCESS };
const page = { id: 7, payment_url: '/pay', packageTime: '3month' };
const endless = { ...page, packageTime: undefined };
const transfer = (next: number) => ({ purchased: reply(next) });

test.each([
  ['a payment page', reply(Next.FOLLOW_PAYMENT_URL), false, 'PaymentWebView', page],
  ['a payment page, from abroad', reply(Next.FOLLOW_PAYMENT_URL), true, 'PricingWebView', page],
  ['a package without an end', reply(Next.FOLLOW_PAYMENT_URL, 0), false, 'PaymentWebView', endless],
  ['a bank', reply(Next.SHOW_BANK_INFO), false, 'PaymentBankInfo', transfer(Next.SHOW_BANK_INFO)],
  ['a wallet', reply(Next.SHOW_EWALLET_INFO), false, 'PaymentBankInfo', transfer(Next.SHOW_EWALLET_INFO)],
  ['a bank, and was paid meanwhile', paid, false, 'PurchaseDetail', { id: 7 }],
  ['neither', reply(Next.GET_PURCHASE_DETAIL), false, 'PurchaseDetail', { id: 7 }],
  ['what this version doesn’t know', reply(99), true, 'PurchaseDetail', { id: 7 }],
])('a purchase that is paid by %s', (_, purchased, isGlobal, name, params) =>
  expect(pageAfter(purchased, isGlobal)).toEqual([name, params]),
);
