import { randomBytes } from 'node:crypto';

import { PaymentMethodType, PaymentStatus, PurchasedNextAction, TutorialFlow } from '../../src/core/model/enums.ts';
import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { BankInfo, PurchaseReply } from '../../src/core/model/records.ts';
import { Refusal } from '../http/refusal.ts';
import { topicById } from '../library/library.ts';
import type { Topic } from '../library/library.ts';
import { infoOf, PAYMENT_METHODS } from '../library/packages.ts';
import { book, checkSlot } from './bookings.ts';
import type { Learner, Purchase } from './learner.ts';
import { findPlan, preview } from './prices.ts';
import { blocksChanged, seconds } from './world.ts';
import type { World } from './world.ts';

const { WAITING_PAYMENT, CANCELED } = PaymentStatus;
const PAY_WITHIN = 30 * 60;
const TRANSFER_WITHIN = 2 * 24 * 60 * 60;
const DAY = 24 * 60 * 60;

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
  nonce: string;
  trial?: Purchase['trial'];
}

const replyOf = (purchase: Purchase): PurchaseReply => ({
  ...shown(purchase),
  next_action:
    purchase.payment_info.payment_method === PaymentMethodType.BANK_TRANSFER
      ? PurchasedNextAction.SHOW_BANK_INFO
      : PurchasedNextAction.FOLLOW_PAYMENT_URL,
});

const isSameLesson = (one: Purchase['trial'], other: Purchase['trial']) =>
  one?.topicId === other?.topicId && one?.moderatorId === other?.moderatorId && one?.startAt === other?.startAt;

/** The purchase that this order has made already: the app did not get the answer, or the learner pressed again. */
const earlierOf = ({ purchases }: Learner, { nonce, trial, method }: Order) =>
  purchases.find((item) => nonce && item.nonce === nonce) ??
  purchases.find(
    (item) =>
      trial && isWaiting(item) && isSameLesson(item.trial, trial) && item.payment_info.payment_method === method,
  );

export function buy(world: World, learner: Learner, order: Order): PurchaseReply {
  const earlier = earlierOf(learner, order);
  if (earlier) return replyOf(earlier);
  const { planId, method, voucher, nonce, trial } = order;
  if (trial) checkSlot(world, learner, trial.moderatorId, trial.startAt);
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
    nonce,
    planId,
    trial,
    code,
    status: WAITING_PAYMENT,
    amount: price.total_price,
    total_price: price.total_price,
    currency: price.package_info.currency,
    purchased_at: seconds(),
    expired_at: 0,
    package_info: price.package_info,
    initial_price: { price: Math.round(initial_price.price * share * 100) / 100 },
    promotions: price.promotions,
    payment_info: payment,
    payment_url: transfer ? '' : `/pages/payment?purchase=${id}&key=${key}`,
    bank_info: transfer ? bankAccounts(code) : [],
    ewallet_info: [],
  };
  // Nobody has two first lessons to pay for: the later choice replaces the earlier one.
  if (trial) for (const item of learner.purchases) if (item.trial && isWaiting(item)) item.status = CANCELED;
  learner.purchases.unshift(purchase);
  payWithin(world, learner, purchase, transfer ? TRANSFER_WITHIN : PAY_WITHIN);
  return replyOf(purchase);
}

/** Sets the deadline. The learner's app hears when it passes. */
export function payWithin(world: World, learner: Learner, purchase: Purchase, left: number): void {
  const deadline = seconds() + left;
  purchase.expired_at = deadline;
  blocksChanged(world, learner.record.id);
  setTimeout(() => {
    const isLate = purchase.expired_at === deadline && purchase.status === WAITING_PAYMENT;
    if (isLate) blocksChanged(world, learner.record.id);
  }, left * 1000).unref();
}

/** A purchase as the app sees it, with a deadline that has passed taken into account. */
export function shown({ key: _key, nonce: _nonce, planId: _planId, trial: _trial, ...purchase }: Purchase) {
  const late = purchase.status === WAITING_PAYMENT && purchase.expired_at <= seconds();
  return late ? { ...purchase, status: CANCELED } : purchase;
}

export const isWaiting = (purchase: Purchase) => shown(purchase).status === WAITING_PAYMENT;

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

/** Gives a purchase another status, with what follows from it. What was paid for once stays so. */
export function settle(world: World, learner: Learner, purchase: Purchase, status: PaymentStatus): void {
  if (purchase.status === PaymentStatus.SUCCESS) return;
  purchase.status = status;
  if (status === PaymentStatus.SUCCESS) {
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
