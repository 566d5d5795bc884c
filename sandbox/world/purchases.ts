import { randomBytes } from 'node:crypto';

import { PaymentMethodType, PaymentStatus, PurchasedNextAction, TutorialFlow } from '../../src/core/model/enums.ts';
import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { BankInfo, PreviewPurchased, PurchaseReply } from '../../src/core/model/records.ts';
import { notFound, Refusal } from '../http/refusal.ts';
import { topicById } from '../library/library.ts';
import type { Topic } from '../library/library.ts';
import { infoOf, PAYMENT_METHODS, planById, VOUCHERS } from '../library/packages.ts';
import { book } from './bookings.ts';
import type { Learner, Purchase } from './learner.ts';
import { blocksChanged, seconds } from './world.ts';
import type { World } from './world.ts';

const PAY_WITHIN = 30 * 60;
const TRANSFER_WITHIN = 2 * 24 * 60 * 60;
const DAY = 24 * 60 * 60;

export function findPlan(id: number) {
  const plan = planById(id);
  if (!plan) throw notFound('This package is not on sale any more.', ERROR_CODE.PAYMENT_PACKAGE_IS_NOT_FOUND);
  return plan;
}

export function checkVoucher(code: string): number {
  const voucher = VOUCHERS[code.trim().toUpperCase()];
  if (!voucher) throw notFound('This voucher does not exist.', ERROR_CODE.PAYMENT_VOUCHER_CODE_NOT_EXISTS);
  if (voucher.expired) throw new Refusal('This voucher has expired.', ERROR_CODE.PAYMENT_VOUCHER_CODE_HAS_EXPIRED);
  return voucher.percent;
}

export function preview(planId: number, voucher: string): PreviewPurchased {
  const info = infoOf(findPlan(planId));
  if (!voucher) return { package_info: info, promotions: [], total_price: info.price };
  const amount = Math.round((info.price * checkVoucher(voucher)) / 100);
  const promotion = { code: voucher.trim().toUpperCase(), amount, currency: info.currency };
  return { package_info: info, promotions: [promotion], total_price: info.price - amount };
}

const bankAccounts = (code: string): BankInfo[] =>
  [
    { bank: 'Lotus Bank', account_number: '0011 2233 4455', branch: 'Hanoi', logo: 'lotus' },
    { bank: 'River Bank', account_number: '9900 8877 6655', branch: '', logo: 'river' },
  ].map(({ logo, ...account }) => ({
    ...account,
    account_name: 'TAVO PRACTICE',
    content_transfer: code,
    qr_url: `/images/qr/${code}.svg`,
    image_url: `/images/banks/${logo}.svg`,
  }));

interface Order {
  planId: number;
  method: number;
  voucher: string;
  trial?: Purchase['trial'];
}

export function buy(world: World, learner: Learner, { planId, method, voucher, trial }: Order): PurchaseReply {
  const price = preview(planId, voucher);
  const payment = PAYMENT_METHODS.find(({ payment_method, status }) => payment_method === method && status === 1);
  if (!payment)
    throw new Refusal('Please choose another payment method.', ERROR_CODE.PAYMENT_PAYMENT_METHOD_IS_NOT_CORRECT);
  const id = world.newId();
  const key = randomBytes(12).toString('hex');
  const code = `TV${id}`;
  const transfer = method === PaymentMethodType.BANK_TRANSFER;
  const { initial_price } = price.package_info;
  const share = price.package_info.price ? price.total_price / price.package_info.price : 1;
  const purchase: Purchase = {
    id,
    key,
    planId,
    trial,
    code,
    status: PaymentStatus.WAITING_PAYMENT,
    amount: price.total_price,
    total_price: price.total_price,
    currency: price.package_info.currency,
    purchased_at: seconds(),
    expired_at: seconds() + (transfer ? TRANSFER_WITHIN : PAY_WITHIN),
    package_info: price.package_info,
    initial_price: { price: Math.round(initial_price.price * share * 100) / 100 },
    promotions: price.promotions,
    payment_info: payment,
    payment_url: transfer ? '' : `/pages/payment?purchase=${id}&key=${key}`,
    bank_info: transfer ? bankAccounts(code) : [],
    ewallet_info: [],
  };
  learner.purchases.unshift(purchase);
  blocksChanged(world, learner.record.id);
  const next_action = transfer ? PurchasedNextAction.SHOW_BANK_INFO : PurchasedNextAction.FOLLOW_PAYMENT_URL;
  return { ...shown(purchase), next_action };
}

/** A purchase as the app sees it, with a deadline that has passed taken into account. */
export function shown({ key: _key, planId: _planId, trial: _trial, ...purchase }: Purchase) {
  const late = purchase.status === PaymentStatus.WAITING_PAYMENT && purchase.expired_at <= seconds();
  return late ? { ...purchase, status: PaymentStatus.CANCELED } : purchase;
}

const AFTER_PURCHASE: Record<number, TutorialFlow> = {
  [TutorialFlow.TRIAL_GLOBAL]: TutorialFlow.MAIN_GLOBAL,
  [TutorialFlow.GETTING_STARTED_GLOBAL]: TutorialFlow.MAIN_GLOBAL,
  [TutorialFlow.TRIAL_VIETNAM]: TutorialFlow.MAIN_VIETNAM,
  [TutorialFlow.GETTING_STARTED_VN]: TutorialFlow.MAIN_VIETNAM,
};

/** Adds the sessions of a package that was paid for or given. */
export function grant(world: World, learner: Learner, planId: number): void {
  const plan = findPlan(planId);
  const { session_amount, time_amount } = plan;
  const expiresAt = seconds() + time_amount * 30 * DAY;
  learner.packages.unshift({
    id: world.newId(),
    info: infoOf(plan),
    native: plan.native,
    remaining: session_amount,
    expiresAt,
  });
}

/** The time may be gone by now: then the learner keeps the session and books another one. */
function bookTrial(world: World, learner: Learner, topic: Topic, trial: NonNullable<Purchase['trial']>): void {
  try {
    book(world, learner, { topic, teacherId: trial.moderatorId, startAt: trial.startAt });
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
  }
}

/** What the payment page reports for a purchase that still waits. */
export function settle(world: World, learner: Learner, purchase: Purchase, paid: boolean): void {
  if (shown(purchase).status !== PaymentStatus.WAITING_PAYMENT) return;
  purchase.status = paid ? PaymentStatus.SUCCESS : PaymentStatus.FAILURE;
  if (paid) {
    grant(world, learner, purchase.planId);
    learner.record.paid_session_count += purchase.package_info.session_amount;
    const topic = purchase.trial && topicById(purchase.trial.topicId);
    if (purchase.trial && topic) {
      bookTrial(world, learner, topic, purchase.trial);
    } else {
      learner.record.tutorial_flow = AFTER_PURCHASE[learner.record.tutorial_flow] ?? learner.record.tutorial_flow;
    }
  }
  blocksChanged(world, learner.record.id);
}
