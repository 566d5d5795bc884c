import { beforeEach, expect, test, vi } from 'vitest';

import { Voucher } from './Voucher';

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

let voucher: Voucher<string>;
const apply = (code: string) => {
  voucher.type(code);
  return voucher.apply();
};

beforeEach(() => {
  answers = [];
  find.mockClear();
  voucher = new Voucher(find);
  voucher.choose(1);
});

test('a voucher is worth what the service says, or has a problem', async () => {
  void apply('TAVO20');
  expect(voucher.state.get()).toEqual({ code: 'TAVO20', isBusy: true });
  await answer();
  expect(voucher.state.get()).toEqual({ code: 'TAVO20', isBusy: false, found: 'TAVO20 for 1' });
  void apply('OLD');
  await answer('Used up.');
  expect(voucher.state.get()).toEqual({ code: 'OLD', isBusy: false, problem: 'Used up.' });
});

test('another package or code, chosen while a check is out, is checked next, and only that counts', async () => {
  const told = apply('TAVO20').then(() => voucher.state.get().found);
  voucher.choose(2);
  voucher.type('WELCOME');
  await answer();
  expect(voucher.state.get()).toEqual({ code: 'WELCOME', isBusy: true });
  await answer();
  expect(await told).toBe('WELCOME for 2');
  expect(voucher.state.get()).toMatchObject({ isBusy: false, found: 'WELCOME for 2' });
  expect(find).toHaveBeenCalledTimes(2);
});

test('a code is tried: one that holds takes the place of the one before, a refused one does not', async () => {
  void apply('TAVO20');
  await answer();
  const refused = expect(voucher.check('OLD')).rejects.toThrow('Used up.');
  await answer('Used up.');
  await refused;
  expect(voucher.state.get()).toMatchObject({ code: 'TAVO20', found: 'TAVO20 for 1' });
  const taken = voucher.check('WELCOME');
  voucher.choose(2);
  // For the first package, for the one before, and for the second package.
  for (let left = 3; left > 0; left -= 1) await answer();
  expect(await taken).toBe('WELCOME for 2');
  expect(voucher.state.get()).toEqual({ code: 'WELCOME', isBusy: false, found: 'WELCOME for 2' });
});

test('the code in the field is tried there, and its refusal is raised, too', async () => {
  voucher.type('OLD');
  const refused = expect(voucher.check('OLD')).rejects.toThrow('Used up.');
  await answer('Used up.');
  await refused;
  expect(voucher.state.get()).toEqual({ code: 'OLD', isBusy: false, problem: 'Used up.' });
});

test.each([
  ['package', undefined, 'TAVO20'],
  ['code', 1, ''],
  ['code at all', 1, undefined],
])('without a %s nothing is asked for', async (_, packageId, code) => {
  voucher.choose(packageId);
  expect(await voucher.check(code)).toBeUndefined();
  expect(find).not.toHaveBeenCalled();
});

test('a code that was taken back, before or after its answer, is worth nothing', async () => {
  void apply('TAVO20');
  voucher.type('');
  await answer();
  expect(voucher.state.get()).toEqual({ code: '', isBusy: false });
  void apply('TAVO20');
  await answer();
  voucher.type('TAVO2');
  expect(voucher.state.get()).toEqual({ code: 'TAVO2', isBusy: false });
  expect(find).toHaveBeenCalledTimes(2);
});
