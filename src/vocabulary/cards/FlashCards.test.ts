import { expect, test, vi } from 'vitest';

import { later } from '@/core/testing/later';

import { FlashCards } from './FlashCards';

const STRAW = 1;
const CAMEL = 2;

function table() {
  const save = vi.fn<(id: unknown) => Promise<unknown>>(async () => undefined);
  const play = vi.fn();
  const cards = new FlashCards(save, play);
  const sounds = () => play.mock.calls.flat();
  return { cards, save, sounds, turned: () => [...cards.state.get().turned] };
}

test('cards turn one by one, and only the way to the back is heard', () => {
  const { cards, sounds, turned } = table();
  cards.flip(STRAW);
  cards.flip(CAMEL);
  expect(turned()).toEqual([STRAW, CAMEL]);
  cards.flip(STRAW);
  expect(turned()).toEqual([CAMEL]);
  expect(sounds()).toEqual(['flipCard', 'flipCard']);
});

test('a word is saved once, and its card turns back though another one is in front by then', async () => {
  const { cards, save, sounds, turned } = table();
  const answer = later<void>();
  save.mockReturnValueOnce(answer.promise);
  cards.flip(STRAW);
  const first = cards.remember(STRAW);
  await cards.remember(STRAW);
  cards.flip(CAMEL);
  expect([...cards.state.get().remembered]).toEqual([]);
  answer.give();
  await first;
  await cards.remember(STRAW);

  expect(save.mock.calls).toEqual([[STRAW]]);
  expect(sounds()).toEqual(['flipCard', 'remembered', 'flipCard']);
  expect(turned()).toEqual([CAMEL]);
  expect(cards.state.get()).toMatchObject({ remembered: new Set([STRAW]), saving: new Set(), celebrated: STRAW });
  cards.flip(STRAW);
  expect(cards.state.get().celebrated, 'no confetti on its back').toBeUndefined();
});

test('after a refusal the card lies as before, for another press', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  const { cards, save, turned } = table();
  save.mockRejectedValueOnce(new Error('not now'));
  cards.flip(STRAW);
  await cards.remember(STRAW);
  expect(turned()).toEqual([STRAW]);
  expect(cards.state.get()).toMatchObject({ remembered: new Set(), saving: new Set() });
  await cards.remember(STRAW);
  expect([...cards.state.get().remembered]).toEqual([STRAW]);
});
