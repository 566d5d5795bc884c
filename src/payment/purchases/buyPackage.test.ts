/*
 * Checks when a repeated order keeps its nonce and when it gets a new one. Each test queues the
 * answers of a fake service, places orders and compares the nonces in the recorded requests. The
 * same nonce means the same order, a different one a new purchase.
 */
import { beforeEach, expect, test, vi } from 'vitest';

import { PaymentStatus } from '@/core/model/enums';
import { session } from '@/core/session/session';
import { FakeService } from '@/core/testing/FakeService';

import { buyPackage } from './buyPackage';

const service = new FakeService();
/**
 * Hands out one answer per request, in order. A list that is too short gives undefined, so resends
 * must be counted in.
 */
const answers = (...list: (Error | object)[]) => {
  service.answer = () => list.shift() as Error;
};
/** An order is sent a second time before it is called failed. */
const LOST = [new Error('lost'), new Error('lost')];
const bought = (status: PaymentStatus = PaymentStatus.WAITING_PAYMENT) => ({ error_code: 0, data: { id: 5, status } });
const nonces = () => service.requests.map(({ body }) => (body as { nonce: string }).nonce);

const order = { package_id: 31, payment_method: 10 } as const;
/**
 * The total of 5 only has to be known: `buyPackage` checks it and doesn't send it.
 */
const place = (choice: Parameters<typeof buyPackage>[0]) => buyPackage(choice, 5);

beforeEach(() => {
  session.end();
  service.requests = [];
  // Each order has a moment of its own.
  let now = 0;
  vi.spyOn(Date, 'now').mockImplementation(() => ++now);
});

test('an order whose answer was lost is not called failed, and is no second one', async () => {
  answers(new Error('lost'), bought());
  expect(await place(order)).toMatchObject({ id: 5 });
  const [first, second] = nonces();
  expect(second).toBe(first);
});

test.each([
  ['that got no answer is the same one', LOST, {}, true],
  ['that was refused is a new one', [{ error_code: 7, message: 'This card was refused.' }], {}, false],
  ['that was taken is a new one', [bought()], {}, false],
  ['for another package is a new one, whatever became of the first', LOST, { package_id: 32 }, false],
])('an order placed again %s', async (_, before, change, isSame) => {
  answers(...before, bought());
  // The first order may reject here; what counts is the nonce of the next one.
  await place(order).catch(() => undefined);
  await place({ ...order, ...change });
  // The last request, not the second: after two lost answers the repeated order is the third.
  expect(nonces()[0] === nonces().at(-1)).toBe(isSame);
});

test('an order that got no answer is still the same one after another choice', async () => {
  answers(...LOST, bought(), bought());
  await place(order).catch(() => undefined);
  await place({ ...order, package_id: 32 });
  await place(order);
  // Requests 1 and 2 are the first order and its resend, 3 is the other package, 4 the first order
  // again.
  const [first, , other, again] = nonces();
  expect([again === first, again === other]).toEqual([true, false]);
});

test.each([
  ['ran out', PaymentStatus.CANCELED],
  ['failed', PaymentStatus.FAILURE],
])('an order that arrived unanswered and %s since is made anew', async (_, status) => {
  answers(...LOST, bought(status), bought());
  await expect(place(order)).rejects.toThrow();
  expect(await place(order)).toMatchObject({ status: PaymentStatus.WAITING_PAYMENT });
  // The second call sends twice: request 3 repeats the nonce and learns that the order is over,
  // request 4 starts a new one.
  const [first, , second, third] = nonces();
  expect([first === second, second === third]).toEqual([true, false]);
});

test('nothing is ordered before its total is known; what costs nothing is', async () => {
  answers(bought());
  await expect(buyPackage(order, undefined)).rejects.toThrow();
  expect(service.requests).toEqual([]);
  // A total of 0 is known, so the check has to be for undefined, not for a falsy value.
  await buyPackage(order, 0);
  expect(service.requests).toHaveLength(1);
});
