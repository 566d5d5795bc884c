import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { Coupon } from './Coupon';

const validateVoucher = vi.hoisted(() => vi.fn());
vi.mock('@/core/api', () => ({ api: { payment: { validateVoucher } } }));

beforeEach(() => {
  vi.useFakeTimers();
  validateVoucher.mockReset().mockImplementation(async (packageId: number, code: string) => {
    await new Promise((resolve) => setTimeout(resolve, 100));
    // A refusal with a success status.
    const isGood = code === 'tavo20' && packageId === 1;
    return isGood ? { error_code: 0, message: 'Good.' } : { error_code: 9, message: 'No.' };
  });
});
afterEach(() => void vi.useRealTimers());

const answerOf = ({ state }: Coupon) => state.get();

test('a code that came along is checked with the package, and anew for another one', async () => {
  const coupon = new Coupon('tavo20');
  coupon.choose(undefined);
  expect(validateVoucher).not.toHaveBeenCalled();
  coupon.choose(1);
  await vi.advanceTimersByTimeAsync(100);
  expect(answerOf(coupon)).toMatchObject({ found: 'Good.' });
  await expect(coupon.order()).resolves.toEqual({ packageId: 1, coupon: 'tavo20' });
  coupon.choose(2);
  await vi.advanceTimersByTimeAsync(100);
  expect(answerOf(coupon)).toMatchObject({ problem: 'No.' });
  const order = coupon.order();
  await vi.runAllTimersAsync();
  await expect(order).resolves.toEqual({ packageId: 2 });
});

test('a code that is being typed is asked for once, when it is whole', async () => {
  const coupon = new Coupon();
  coupon.choose(1);
  for (const text of ['t', 'tavo', ' tavo20']) {
    coupon.type(text);
    await vi.advanceTimersByTimeAsync(200);
  }
  expect(coupon.state.get().code).toBe('tavo20');
  await vi.runAllTimersAsync();
  expect(validateVoucher.mock.calls).toEqual([[1, 'tavo20']]);
  expect(answerOf(coupon)).toMatchObject({ found: 'Good.' });
  coupon.type('tavo2');
  expect(answerOf(coupon)).toEqual({ code: 'tavo2', isBusy: false });
});

test('whoever goes on at once after typing still gets the discount', async () => {
  const coupon = new Coupon();
  coupon.choose(1);
  coupon.type('tavo20');
  const order = coupon.order();
  await vi.advanceTimersByTimeAsync(100);
  await expect(order).resolves.toEqual({ packageId: 1, coupon: 'tavo20' });
});

test('a code that could not be checked is left out, until it is applied again', async () => {
  const coupon = new Coupon('tavo20');
  validateVoucher.mockRejectedValueOnce(new Error('No connection.'));
  coupon.choose(1);
  await vi.runAllTimersAsync();
  expect(answerOf(coupon)).toMatchObject({ problem: 'No connection.' });
  await expect(coupon.order()).resolves.toEqual({ packageId: 1 });
  void coupon.apply();
  await vi.runAllTimersAsync();
  await expect(coupon.order()).resolves.toEqual({ packageId: 1, coupon: 'tavo20' });
});

test('an order no longer stands once another code is typed, whatever that is worth', async () => {
  const coupon = new Coupon();
  coupon.choose(1);
  const order = (await coupon.order())!;
  expect(coupon.isStill(order)).toBe(true);
  coupon.type('tavo20');
  expect(coupon.isStill(order)).toBe(false);
  await vi.advanceTimersByTimeAsync(650);
  expect(coupon.isStill(order)).toBe(false);
  await vi.runAllTimersAsync();
  expect(coupon.isStill(order)).toBe(false);
});
