/*
 * Places one unpaid order for learner 1004 through the usual `buy`, then moves it into the past
 * and sets its time limit.
 */
import { PaymentMethodType } from '../../src/core/model/enums.ts';
import { POPULAR_PLAN_ID } from '../library/packages.ts';
import { buy, payWithin } from './purchases.ts';
import type { World } from './world.ts';

const HOUR = 60 * 60;

/** Minh has ordered his next course; the bank transfer is still to come. */
export function orderNextCourse(world: World): void {
  const minh = world.accounts.learners.get(1004);
  if (!minh) return;
  const method = PaymentMethodType.BANK_TRANSFER;
  buy(world, minh, { planId: POPULAR_PLAN_ID, method, voucher: '', nonce: 'next-course' });
  // Relies on `buy` putting the new purchase first in the list.
  const [order] = minh.purchases;
  if (!order) return;
  order.purchased_at -= 3 * HOUR;
  payWithin(world, minh, order, 5 * HOUR + 20 * 60);
}
