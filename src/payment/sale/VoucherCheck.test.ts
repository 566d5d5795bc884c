import { beforeEach, expect, test, vi } from 'vitest';

import { VoucherCheck } from './VoucherCheck';

/** Answers when told to, in the order of the questions. */
let answers: ((problem?: string) => Promise<void>)[] = [];
const find = vi.fn(
  (packageId: number | string, code: string) =>
    new Promise<string>((resolve, reject) => {
      answers.push(async (problem) => {
        if (problem) reject(new Error(problem));
        else resolve(`${code} for ${packageId}`);
        await new Promise((done) => setTimeout(done));
      });
    }),
);
const answer = (problem?: string) => answers.shift()?.(problem);

let check: VoucherCheck<string>;
beforeEach(() => {
  answers = [];
  find.mockClear();
  check = new VoucherCheck(find);
});

test('a voucher is worth what the service says, or has a problem', async () => {
  void check.ask(1, 'TAVO20');
  expect(check.state.get()).toEqual({ isBusy: true });
  await answer();
  expect(check.state.get()).toMatchObject({ isBusy: false, answer: { found: 'TAVO20 for 1' } });
  void check.ask(1, 'OLD');
  await answer('Used up.');
  expect(check.state.get().answer).toMatchObject({ voucher: { code: 'OLD' }, problem: 'Used up.' });
});

test('another package or code, chosen while a check is out, is checked next, and only that counts', async () => {
  void check.ask(1, 'TAVO20');
  void check.ask(2, 'TAVO20');
  check.change(2, 'WELCOME');
  await answer();
  expect(check.state.get()).toEqual({ isBusy: true });
  await answer();
  expect(check.state.get()).toMatchObject({ isBusy: false, answer: { found: 'WELCOME for 2' } });
  expect(find).toHaveBeenCalledTimes(2);
});

test('a code that was taken back, before or after its answer, is worth nothing', async () => {
  void check.ask(1, 'TAVO20');
  void check.ask(1, '');
  await answer();
  expect(check.state.get()).toEqual({ isBusy: false, answer: undefined });
  void check.ask(1, 'TAVO20');
  await answer();
  check.change(1, 'TAVO2');
  expect(check.state.get()).toEqual({ isBusy: false });
  expect(find).toHaveBeenCalledTimes(2);
});
