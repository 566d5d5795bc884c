import { expect, test } from 'vitest';

import { serviceClock } from '@/core/http';
import { fill } from '@/core/model/blank';
import { PaymentStatus } from '@/core/model/enums';
import { EwalletInfo, PackageInfo } from '@/core/model/paymentRecords';

import { paymentMeans, wayToPay } from './paymentMeans';

const { WAITING_PAYMENT, WAITING_FULFILLMENT, SUCCESS, FAILURE, CANCELED } = PaymentStatus;

type Purchase = Parameters<typeof paymentMeans>[0];

const order: Purchase = {
  id: 7,
  status: WAITING_PAYMENT,
  expired_at: 0,
  payment_url: 'https://pay.example/7',
  bank_info: [],
  ewallet_info: [],
  package_info: fill(PackageInfo, { time_amount: 3, base_time: 'month' })!,
};
const byWallet = { ewallet_info: [EwalletInfo] };
const byBank = { bank_info: [{ ...EwalletInfo, qr_url: '', image_url: '' }] };

serviceClock.set(`date: ${new Date().toUTCString()}`);

test.each<[string, Partial<Purchase>, string?]>([
  ['on a web page', {}, 'page'],
  ['by bank', byBank, 'bank'],
  ['to a wallet rather than a bank', { ...byBank, ...byWallet }, 'ewallet'],
  ['no more while it is fulfilled', { ...byBank, status: WAITING_FULFILLMENT }],
  ['no more once it is paid', { ...byWallet, status: SUCCESS }],
  ['no more after a failure', { status: FAILURE }],
  ['no more after its time', { ...byBank, status: CANCELED }],
  ['no more after its time, though the service still lets it wait', { ...byBank, expired_at: 1 }],
])('is paid %s', (_name, fields, means) => expect(paymentMeans({ ...order, ...fields })).toBe(means));

test.each<[string, Partial<Purchase>, boolean, string?]>([
  ['from Vietnam', {}, false, 'PaymentWebView'],
  ['from abroad', {}, true, 'PricingWebView'],
  ['whose page is not known yet', { payment_url: '' }, false],
  ['that waits for a transfer', byBank, false],
  ['that is paid', { status: SUCCESS }, true],
])('the way to pay for a purchase %s', (_name, fields, isGlobal, route) => {
  const params = { id: 7, payment_url: order.payment_url, packageTime: '3month' };
  expect(wayToPay({ ...order, ...fields }, isGlobal)).toEqual(route && [route, params]);
});
