import { beforeEach, expect, test, vi } from 'vitest';

import { PaymentStatus } from '@/core/model/enums';
import { session } from '@/core/session/session';
import { FakeService } from '@/core/testing/FakeService';

import { buyPackage } from './buyPackage';

const service = new FakeService();
const answers = (...list: (Error | object)[]) => {
  service.answer = () => list.shift() as Error;
};
const bought = (status: PaymentStatus = PaymentStatus.WAITING_PAYMENT) => ({ error_code: 0, data: { id: 5, status } });
const nonces = () => service.requests.map(({ body }) => (body as { nonce: string }).nonce);

const order = { package_id: 31, payment_method: 10 } as const;
const place = (choice: Parameters<typeof buyPackage>[0]) => buyPackage(choice, 5);

beforeEach(() => {
  session.end();
  service.requests = [];
  // Each order has a moment of its own.
  let now = 0;
  vi.spyOn(Date, 'now').mockImplementation(() => ++now);
});

test.each([
  ['whose answer was lost is the same one', new Error('lost'), {}, true],
  ['that was refused is a new one', { error_code: 7, message: 'This card was refused.' }, {}, false],
  ['that was taken is a new one', bought(), {}, false],
  ['for another package is a new one, whatever became of the first', new Error('lost'), { package_id: 32 }, false],
])('an order sent again %s', async (_, answer, change, isSame) => {
  answers(answer, bought());
  await place(order).catch(() => undefined);
  await place({ ...order, ...change });
  const [first, second] = nonces();
  expect(first === second).toBe(isSame);
});

test('an order whose answer was lost is still the same one after another choice', async () => {
  answers(new Error('lost'), bought(), bought());
  await place(order).catch(() => undefined);
  await place({ ...order, package_id: 32 });
  await place(order);
  const [first, other, again] = nonces();
  expect([again === first, again === other]).toEqual([true, false]);
});

test.each([
  ['ran out', PaymentStatus.CANCELED],
  ['failed', PaymentStatus.FAILURE],
])('an order that arrived unanswered and %s since is made anew', async (_, status) => {
  answers(new Error('lost'), bought(status), bought());
  await expect(place(order)).rejects.toThrow();
  expect(await place(order)).toMatchObject({ status: PaymentStatus.WAITING_PAYMENT });
  const [first, second, third] = nonces();
  expect([first === second, second === third]).toEqual([true, false]);
});

test('nothing is ordered before its total is known; what costs nothing is', async () => {
  answers(bought());
  await expect(buyPackage(order, undefined)).rejects.toThrow();
  expect(service.requests).toEqual([]);
  await buyPackage(order, 0);
  expect(service.requests).toHaveLength(1);
});
