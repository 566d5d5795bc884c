/*
 * Checks that an amount left out and an amount of 0 are told apart wherever prices become lists or
 * texts. Each row of the table builds a small record around one amount, reads one result from it,
 * and names what is expected without the amount and with 0. The one test body runs for each row.
 */
import { expect, test } from 'vitest';

import { fill } from '@/core/model/blank';
import {
  BankInfo,
  PackageInfo,
  PreviewPurchased,
  SubscriptionPackage,
  SubscriptionPackageGroup,
} from '@/core/model/paymentRecords';

import { reductionOf, summaryOf, totalText } from './global/pricing/checkout/summaryOf';
import { plansOf } from './global/pricing/plans';
import { planTexts } from './global/pricing/planTexts';
import { packageTexts } from './global/result/packageTexts';
import { bankFacts } from './purchases/transfer/transferFacts';
import { forSaleIn } from './vietnam/packages/packageChoice';

type Sent = number | null | undefined;

/**
 * Nests one package in a group, so that a row gives only the fields it is about.
 */
const group = (item: object) => fill([SubscriptionPackageGroup], [{ base_sessions: [{ packages: [item] }] }]);
const plan = (initial_price: object) => fill(SubscriptionPackage, { time_amount: 3, initial_price })!;
const preview = (fields: object) => fill(PreviewPurchased, fields)!;
/**
 * One promotion per amount, in order: off(5, null) has two, and the missing second one makes the
 * whole reduction undefined instead of '5$'.
 */
const off = (...amounts: Sent[]) => reductionOf(preview({ promotions: amounts.map((amount) => ({ amount })) }));

test.each<[string, read: (amount: Sent) => unknown, missing: unknown, free: unknown]>([
  [
    'packages on sale in Vietnam',
    (price) => forSaleIn(group({ price, initial_price: { price: 5 } })).nonNative.length,
    0,
    1,
  ],
  ['plans on sale abroad', (price) => plansOf(group({ price: 5, initial_price: { price } })).nonNative.length, 0, 1],
  ['a session of a plan', (session_price) => planTexts(plan({ session_price })).sessionPrice, undefined, '$0/session'],
  ['the chosen plan', (original_price) => summaryOf(plan({ original_price }))[2]?.[1], '3 months', '3 months ($0)'],
  ['the total', (price) => totalText(plan({ price }), undefined), undefined, '$0'],
  [
    'the total with a voucher',
    (total_price) => totalText(plan({ price: 5 }), preview({ total_price })),
    undefined,
    '0',
  ],
  ['a voucher', (amount) => off(amount), undefined, '0$'],
  ['two vouchers', (amount) => off(5, amount), undefined, '5$'],
  [
    'a session of a bought package',
    (session_price) => packageTexts(fill(PackageInfo, { initial_price: { session_price } })!).sessions,
    '0 sessions',
    '0 sessions x 0$',
  ],
  [
    'what is to be transferred',
    (amount) => bankFacts(fill(BankInfo, {})!, { amount: amount ?? undefined, currency: 'VND' }).length,
    4,
    5,
  ],
])('an amount that was left out is no 0: %s', (_, read, missing, free) => {
  // undefined and null have to read the same. Only the number 0 counts as free, so a plain
  // truthiness check in one of the readers would fail here.
  expect([read(undefined), read(null), read(0)]).toEqual([missing, missing, free]);
});
