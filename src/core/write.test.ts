import { beforeEach, expect, test, vi } from 'vitest';

import { ApiError, isSessionOver, SessionOver, type Success } from './http';
import { session } from './session/session';
import { write } from './write';

let kept: string[];
let isLost: boolean;
/** Nothing can be looked for, either. */
let isOffline: boolean;
const find = vi.fn(async (text: string) => {
  if (isOffline) throw new Error('offline');
  return kept.find((known) => known === text);
});
const send = async (text: string): Promise<Success<string>> => {
  kept.push(text);
  if (isLost) throw new Error('no answer');
  return { error_code: 0, data: text };
};

beforeEach(() => {
  kept = [];
  isLost = true;
  isOffline = true;
  find.mockClear();
});

test('what has arrived without an answer is not sent again, but anything else is', async () => {
  const save = write(send, { findFirst: find });
  await expect(save('a')).rejects.toThrow('no answer');
  await expect(save('b')).rejects.toThrow('no answer');
  isLost = isOffline = false;
  await expect(save('b')).resolves.toMatchObject({ data: 'b' });
  expect(kept).toEqual(['a', 'b']);
  await expect(save('a')).resolves.toMatchObject({ data: 'a' });
  expect(kept).toEqual(['a', 'b']);
  // Meant to stand there twice.
  await save('b');
  expect(kept).toEqual(['a', 'b', 'b']);
  expect(find).toHaveBeenCalledTimes(4);
});

test('what has arrived is not called failed', async () => {
  isOffline = false;
  const save = write(send, { findFirst: find });
  await expect(save('a')).resolves.toMatchObject({ data: 'a' });
  // No doubt is left: the same again is meant to stand there twice.
  await save('a');
  expect(kept).toEqual(['a', 'a']);
});

test('it is sent when nobody can tell', async () => {
  const save = write(send, { findFirst: find });
  await expect(save('a')).rejects.toThrow();
  isLost = false;
  await save('a');
  expect(kept).toEqual(['a', 'a']);
});

test('what is still looked for when the learner signs out is not sent for the next one', async () => {
  const save = write(send, { findFirst: find });
  await expect(save('a')).rejects.toThrow();
  kept = [];
  const again = save('a');
  session.end();
  await expect(again).rejects.toSatisfy(isSessionOver);
  expect(kept).toEqual([]);
});

test('what was refused is refused again, though the same stands there already', async () => {
  const refuse = () => Promise.reject(new ApiError('You have this word.', 2901));
  const save = write<[string], string>(refuse, { findFirst: find });
  kept = ['a'];
  await expect(save('a')).rejects.toThrow('You have');
  await expect(save('a')).rejects.toThrow('You have');
});

test('what is gone already has been deleted, and nobody reads that it is missing', async () => {
  const refuse = () => Promise.reject(new ApiError('There is no such word.', 2901));
  const remove = write<[string], unknown>(refuse, { gone: 2901 });
  await expect(remove('a')).resolves.toEqual({ error_code: 0, data: null });
});

test.each([
  ['no answer', new ApiError('Offline'), 2],
  ['a refusal', new ApiError('No', 2901), 1],
  ['the end of the session', new SessionOver(), 1],
])('what may arrive twice, after %s', async (_, failure, times) => {
  const refuse = vi.fn(() => Promise.reject(failure));
  await expect(write<[], unknown>(refuse, 'repeat')()).rejects.toBe(failure);
  expect(refuse).toHaveBeenCalledTimes(times);
});
