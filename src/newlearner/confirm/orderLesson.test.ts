import { beforeEach, expect, test, vi } from 'vitest';

import { PaymentStatus } from '@/core/model/enums';
import { session } from '@/core/session/session';
import { FakeService } from '@/core/testing/FakeService';

import { orderLesson } from './orderLesson';

const service = new FakeService();
const answers = (...list: (Error | object)[]) => {
  service.answer = () => list.shift() as Error;
};
const bought = (status: PaymentStatus = PaymentStatus.WAITING_PAYMENT) => ({ error_code: 0, data: { id: 5, status } });
const nonces = () => service.requests.map(({ body }) => (body as { nonce: string }).nonce);

const order = {
  package_id: 31,
  payment_method: 10,
  topic_registration_info: { hash_tag_id: 2, moderator_id: 501, start_time: 1_800_000_000_000, topic_id: 22 },
} as const;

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
  ['for another teacher is a new one, whatever became of the first', new Error('lost'), { moderator_id: 502 }, false],
])('an order sent again %s', async (_, answer, change, isSame) => {
  answers(answer, bought());
  const topic_registration_info = { ...order.topic_registration_info, ...change };
  await orderLesson(order).catch(() => undefined);
  await orderLesson({ ...order, topic_registration_info });
  const [first, second] = nonces();
  expect(first === second).toBe(isSame);
});

test('an order that arrived unanswered and ran out since is made anew', async () => {
  answers(new Error('lost'), bought(PaymentStatus.CANCELED), bought());
  await expect(orderLesson(order)).rejects.toThrow();
  expect(await orderLesson(order)).toMatchObject({ status: PaymentStatus.WAITING_PAYMENT });
  const [first, second, third] = nonces();
  expect([first === second, second === third]).toEqual([true, false]);
});
