/*
 * Takes orders and keeps their deadlines. An order is first matched against the learner's
 * purchases, so that a repeated one gets the same reply; otherwise it is priced, stored as the
 * newest purchase and given a timer. A missed deadline is not written into the purchase: `shown`
 * works it out on reading, and `isWaiting` and the replies go through it. The stored status alone
 * therefore doesn't tell whether a purchase can still be paid.
 */
import { randomBytes } from 'node:crypto';

import { PaymentMethodType, PaymentStatus } from '../../src/core/model/enums.ts';
import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { PurchaseReply } from '../../src/core/model/records.ts';
import { Refusal } from '../http/refusal.ts';
import { checkSlot } from './bookings.ts';
import type { Learner, Purchase } from './learner.ts';
import { notify } from './notify.ts';
import { methodsFor, preview } from './prices.ts';
import { bankAccounts, momoAccount } from './transferAccounts.ts';
import { blocksChanged, seconds } from './world.ts';
import type { World } from './world.ts';

const { WAITING_PAYMENT, CANCELED } = PaymentStatus;
const PAY_WITHIN_SECONDS = 30 * 60;
const TRANSFER_WITHIN_SECONDS = 2 * 24 * 60 * 60;

interface Order {
  planId: number;
  method: number;
  voucher?: string;
  nonce?: string;
  trial?: Purchase['trial'];
}

/**
 * Methods whose status is not 1 count as absent, just like those of the other region.
 */
const findMethod = (learner: Learner, method: number) =>
  methodsFor(learner).find(({ info }) => info.payment_method === method && info.status === 1);

/**
 * `shown` drops `next`, so it is put back here under the name that the app reads.
 */
const replyOf = (purchase: Purchase): PurchaseReply => ({ ...shown(purchase), next_action: purchase.next });

/**
 * Two missing trials count as the same lesson, so the caller has to make sure that there is one.
 */
const isSameLesson = (one: Purchase['trial'], other: Purchase['trial']) =>
  one?.topicId === other?.topicId && one?.moderatorId === other?.moderatorId && one?.startAt === other?.startAt;

/** The purchase that this order has made already: the app did not get the answer, or the learner pressed again. */
const earlierOf = ({ purchases }: Learner, { nonce, trial, method }: Order) =>
  purchases.find((item) => nonce && item.nonce === nonce) ??
  purchases.find(
    (item) =>
      trial && isWaiting(item) && isSameLesson(item.trial, trial) && item.payment_info.payment_method === method,
  );

/** A purchase as it stands right after the order, not yet among the learner's own. */
export function purchaseOf(id: number, learner: Learner, order: Order): Purchase {
  const { planId, method, voucher = '', nonce = '', trial } = order;
  // Throws when the package or the voucher is refused, before a purchase exists.
  const { package_info, promotions, total_price } = preview(learner, planId, voucher);
  const payment = findMethod(learner, method);
  if (!payment) {
    throw new Refusal('Please choose another payment method.', ERROR_CODE.PAYMENT_PAYMENT_METHOD_IS_NOT_CORRECT);
  }
  const key = randomBytes(12).toString('hex');
  const code = `TV${id}`;
  // A bank transfer differs in three ways: two days to pay instead of half an hour, accounts to
  // send the money to, and no payment page.
  const isTransfer = method === PaymentMethodType.BANK_TRANSFER;
  const page = `/pages/payment?purchase=${id}&key=${key}`;
  return {
    id,
    key,
    nonce,
    planId,
    trial,
    code,
    next: payment.next,
    status: WAITING_PAYMENT,
    amount: total_price,
    total_price,
    currency: package_info.currency,
    purchased_at: seconds(),
    expired_at: seconds() + (isTransfer ? TRANSFER_WITHIN_SECONDS : PAY_WITHIN_SECONDS),
    package_info,
    initial_price: { price: total_price },
    promotions,
    payment_info: payment.info,
    payment_url: isTransfer ? '' : page,
    bank_info: isTransfer ? bankAccounts(code, total_price) : [],
    ewallet_info: method === PaymentMethodType.MOMO_TRANSFER ? [momoAccount(code, page)] : [],
  };
}

/**
 * The checks that can refuse come before the first change to the learner's purchases: a taken
 * slot, a bad voucher or a wrong method leaves an earlier trial order waiting as it was.
 */
export function buy(world: World, learner: Learner, order: Order): PurchaseReply {
  const earlier = earlierOf(learner, order);
  if (earlier) return replyOf(earlier);
  const { trial } = order;
  if (trial) checkSlot(world, learner, trial.moderatorId, trial.startAt);
  const purchase = purchaseOf(world.newId(), learner, order);
  // Nobody has two first lessons to pay for: the later choice replaces the earlier one.
  if (trial) for (const item of learner.purchases) if (item.trial && isWaiting(item)) item.status = CANCELED;
  learner.purchases.unshift(purchase);
  // Sets the same deadline again, 1800 seconds ahead or 172800 for a transfer, this time with the
  // timer that goes with it.
  payWithin(world, learner, purchase, purchase.expired_at - seconds());
  return replyOf(purchase);
}

/** Sets the deadline. The learner's app hears when it passes. */
export function payWithin(world: World, learner: Learner, purchase: Purchase, left = PAY_WITHIN_SECONDS): void {
  // A timer keeps the deadline it was made for. Earlier timers are not cleared; they find another
  // `expired_at` when they go off, and do nothing.
  const deadline = seconds() + left;
  purchase.expired_at = deadline;
  blocksChanged(world, learner.record.id);
  // unref lets the process end without waiting for the deadline.
  setTimeout(() => {
    // Looks at the stored status on purpose: `shown` would already call the purchase canceled at
    // this moment.
    const isLate = purchase.expired_at === deadline && purchase.status === WAITING_PAYMENT;
    if (!isLate) return;
    blocksChanged(world, learner.record.id);
    // The bank has the money, and confirms it in a moment.
    if (purchase.isSent) return;
    notify(world, learner, {
      bold: 'The time to pay is over.',
      text: `No money was taken for "${purchase.package_info.name}". You can order again whenever you like.`,
      image: '',
      url: `tavo://payment/histories/${purchase.id}`,
      isQuiet: true,
    });
  }, left * 1000).unref();
}

/** A purchase as the app sees it, with a deadline that has passed taken into account. */
export function shown(purchase: Purchase) {
  // The key, the nonce and the other inner fields are taken out here, so a new field that the app
  // must not see has to be added to this list.
  const { key: _key, nonce: _nonce, planId: _planId, trial: _trial, next: _next, isSent, ...seen } = purchase;
  // A deadline counts as passed from its own second on. Money on its way keeps a purchase waiting
  // past it, and a later `expired_at` makes a late purchase wait again, as the stored status was
  // never changed.
  const isLate = seen.status === WAITING_PAYMENT && !isSent && seen.expired_at <= seconds();
  return isLate ? { ...seen, status: CANCELED } : seen;
}

export const isWaiting = (purchase: Purchase) => shown(purchase).status === WAITING_PAYMENT;
