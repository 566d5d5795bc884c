import { beforeEach, expect, test, vi } from 'vitest';

import { type Envelope, forgetQuestions } from '@/core/http';
import { session } from '@/core/session/session';
import { store } from '@/core/store/store';
import { FakeService } from '@/core/testing/FakeService';
import { later } from '@/core/testing/later';

import { startingBlocks } from './startingBlocks';

vi.mock('@/platform/appState', () => ({ appState: { listen: vi.fn() } }));

const service = new FakeService();
const of = (...types: string[]) => ({ error_code: 0, data: types.map((type) => ({ type })) });
const types = () => startingBlocks.state.get().blocks?.map(({ type }) => type);
const isSetUpDue = () => store.getState().USER.isTestTrail;

beforeEach(() => session.end());

test('the blocks say whether a first lesson is to be set up, and a failure changes nothing', async () => {
  service.answer = () => of('voucher', 'test_trial');
  await startingBlocks.refresh();
  expect([types(), isSetUpDue()]).toEqual([['voucher', 'test_trial'], true]);

  service.answer = () => ({ error_code: 1, data: [] });
  await startingBlocks.refresh();
  expect([types(), isSetUpDue()]).toEqual([['voucher', 'test_trial'], true]);

  service.answer = () => of();
  await startingBlocks.refresh();
  expect([startingBlocks.state.get(), isSetUpDue()]).toEqual([{ blocks: [], isLoading: false }, false]);
});

test('a lesson that nobody paid for in time leads to another one, also while the service still names it', async () => {
  const unpaid = (purchase_id: number) => ({
    error_code: 0,
    data: [{ type: 'voucher' }, { type: 'pending_purchase', pending_purchase_config: { purchase_id } }],
  });
  service.answer = () => unpaid(7);
  startingBlocks.setUpAgain(7);
  await startingBlocks.refresh();
  expect(isSetUpDue()).toBe(true);
  service.answer = () => unpaid(8);
  await startingBlocks.refresh();
  expect([types(), isSetUpDue()]).toEqual([['voucher', 'pending_purchase'], false]);
});

test.each([
  [
    'a newer one',
    async () => {
      forgetQuestions();
      service.answer = () => of('registered_topics');
      await startingBlocks.refresh();
    },
    ['registered_topics'],
  ],
  ['the end of the session', async () => session.end(), undefined],
])('an answer that comes after %s is dropped', async (_, overtake, expected) => {
  const answer = later<Envelope<unknown>>();
  service.answer = vi.fn(() => answer.promise);
  const late = startingBlocks.refresh();
  await vi.waitFor(() => expect(service.answer).toHaveBeenCalled());
  await overtake();
  answer.give(of('test_trial'));
  await late;
  expect(types()).toEqual(expected);
});

test('a failure counts only when nothing else is on its way', async () => {
  const slow = later<Envelope<unknown>>();
  service.answer = () => ({ error_code: 1, data: [] });
  const first = startingBlocks.refresh();
  forgetQuestions();
  service.answer = () => slow.promise;
  const second = startingBlocks.refresh();
  await first;
  expect(startingBlocks.state.get().isLoading).toBe(true);
  slow.give(of('pending_purchase'));
  await second;
  expect(startingBlocks.state.get()).toMatchObject({ isLoading: false, blocks: [{ type: 'pending_purchase' }] });
  expect(store.getState().setUpTrialLessonSlice).toMatchObject({ isPendingPurchase: true, isRegisteredTopics: false });
});
