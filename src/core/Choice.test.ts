import { expect, test, vi } from 'vitest';

import { Choice } from './Choice';
import { session } from './session/session';
import { later } from './testing/later';

function setUp() {
  const answers: ReturnType<typeof later<void>>[] = [];
  const sent: string[] = [];
  const choice = new Choice((value: string) => {
    const answer = later<void>();
    sent.push(value);
    answers.push(answer);
    return answer.promise;
  });
  return { choice, sent, answer: (at: number) => answers[at]! };
}

test('what was asked for before a choice, or before the service had it, does not undo it', async () => {
  const { choice, answer } = setUp();
  const before = choice.ask();
  expect(choice.ask()('old')).toBe('old');
  const saving = choice.save('new');
  const meanwhile = choice.ask();
  expect(before('old')).toBe('new');
  answer(0).give();
  expect(await saving).toBe(true);
  expect([before('old'), meanwhile('old')]).toEqual(['new', 'new']);
  expect(choice.ask()('changed elsewhere')).toBe('changed elsewhere');
});

test('quick changes go out one at a time, and the last one stays, also when one before it fails', async () => {
  const { choice, sent, answer } = setUp();
  const saving = choice.save('a');
  expect(await choice.save('b')).toBe(false);
  expect(await choice.save('c')).toBe(false);
  expect(sent).toEqual(['a']);
  answer(0).refuse(new Error('not now'));
  await vi.waitFor(() => expect(sent).toEqual(['a', 'c']));
  answer(1).give();
  expect(await saving).toBe(true);
});

test('a refused choice counts until it is given up', async () => {
  const { choice, answer } = setUp();
  const saving = choice.save('new');
  answer(0).refuse(new Error('not now'));
  await expect(saving).rejects.toThrow('not now');
  expect(choice.ask()('old')).toBe('new');
  choice.giveUp();
  expect(choice.ask()('old')).toBe('old');
});

test('the next learner on this device has made no choice', async () => {
  const { choice, sent, answer } = setUp();
  const saving = choice.save('a');
  void choice.save('b');
  session.end();
  answer(0).give();
  expect(await saving).toBe(false);
  expect(sent).toEqual(['a']);
  expect(choice.ask()('theirs')).toBe('theirs');
});
