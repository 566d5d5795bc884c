import { PaymentMethodType, PaymentStatus } from '../../src/core/model/enums.ts';
import { POPULAR_PLAN_ID } from '../library/plans.ts';
import type { Purchase } from './learner.ts';
import { buy, payWithin, purchaseOf } from './purchases.ts';
import { DAY_SECONDS, HOUR_SECONDS } from './spans.ts';
import type { World } from './world.ts';

const { WAITING_FULFILLMENT, SUCCESS, FAILURE, CANCELED } = PaymentStatus;
const { BANK_TRANSFER, MOMO_TRANSFER, VISA, ATM, COD, STRIPE_CARD } = PaymentMethodType;

/** A purchase of the past; the name only where it differs from today's. */
type Row = [daysAgo: number, planId: number, method: number, status: PaymentStatus, voucher?: string, name?: string];

/** How Minh came to his sessions, and what came of his other attempts. */
const MINHS: Row[] = [
  [1, 15, MOMO_TRANSFER, WAITING_FULFILLMENT],
  [6, 13, BANK_TRANSFER, SUCCESS, 'HALFYEAR'],
  [6, 13, VISA, FAILURE, 'HALFYEAR'],
  [7, 21, MOMO_TRANSFER, SUCCESS, 'WELCOME'],
  [8, 16, COD, CANCELED],
  [21, 11, ATM, SUCCESS],
  [52, 11, VISA, SUCCESS, 'WELCOME'],
];

/** What he gave to others, or wanted to, again and again before he began to learn himself. */
const GIFTS: Row[] = [
  [0, 11, VISA, SUCCESS, '', 'Gift card'],
  [5, 12, BANK_TRANSFER, CANCELED, 'TAVO20', 'Gift card for two friends'],
  [9, 22, ATM, FAILURE, '', 'English for the whole team: native teachers, a plan for everybody and a talk at the end'],
  [10, 22, MOMO_TRANSFER, SUCCESS, 'TAVO20', 'English for the whole team: native teachers, a plan for everybody'],
  [16, 18, COD, CANCELED, '', 'Gift card'],
];
const FIRST_GIFT = 64;
const GIFTS_EVERY = 23;
const ROUNDS = 8;

const LATER: Row[] = Array.from({ length: ROUNDS }, (_, round) =>
  GIFTS.map(([days, ...row]): Row => [FIRST_GIFT + round * GIFTS_EVERY + days, ...row]),
).flat();

const PAST: Record<number, Row[]> = {
  1003: [
    [6, 12, STRIPE_CARD, SUCCESS],
    [6, 21, STRIPE_CARD, SUCCESS, 'WELCOME'],
  ],
  1004: [...MINHS, ...LATER],
};

/** Minh has ordered his next course; the bank transfer is still to come. */
function orderNextCourse(world: World): void {
  const minh = world.accounts.learners.get(1004);
  if (!minh) return;
  buy(world, minh, { planId: POPULAR_PLAN_ID, method: BANK_TRANSFER, nonce: 'next-course' });
  const [order] = minh.purchases;
  if (!order) return;
  order.purchased_at -= 3 * HOUR_SECONDS;
  payWithin(world, minh, order, 5 * HOUR_SECONDS + 20 * 60);
}

export function startPurchases(world: World): void {
  for (const [id, rows] of Object.entries(PAST)) {
    const learner = world.accounts.learners.get(Number(id));
    if (!learner) continue;
    learner.purchases = rows.map(([days, planId, method, status, voucher, name], at): Purchase => {
      // Later ones have higher numbers, and those of today begin at 50,000.
      const purchase = purchaseOf(Number(id) * 100 - 60_000 - at, learner, { planId, method, voucher });
      const { purchased_at, expired_at, package_info } = purchase;
      return {
        ...purchase,
        status,
        purchased_at: purchased_at - days * DAY_SECONDS - at * 60,
        expired_at: expired_at - days * DAY_SECONDS - at * 60,
        package_info: { ...package_info, name: name ?? package_info.name },
      };
    });
  }
  orderNextCourse(world);
}
