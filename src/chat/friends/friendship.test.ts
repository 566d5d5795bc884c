import { beforeEach, expect, test, vi } from 'vitest';

import type { Envelope } from '@/core/http';
import { EFriendStatus } from '@/core/model/enums';
import type { FriendRow, FriendStats } from '@/core/model/socialRecords';
import { shownNotice } from '@/core/notices';
import { RelationActions } from '@/core/store/relationSlice';
import { store } from '@/core/store/store';
import { UserActions } from '@/core/store/userSlice';
import { FakeService } from '@/core/testing/FakeService';
import { later } from '@/core/testing/later';

import { acceptRequest, addFriend, cancelRequest, followList, followService } from './friendship';

const { PENDING, FRIEND, RECEIVE, NONE } = EFriendStatus;
const MAI = 1101;

const status = () => store.getState().relation.friends.entities[MAI]?.status;
const statsWith = (of: EFriendStatus): FriendStats => ({ id: MAI, friend_count: 3, status: of });
let service: FakeService;

beforeEach(() => {
  store.dispatch(UserActions.logout());
  shownNotice.set(undefined);
  service = new FakeService();
});

test.each([
  ['has not', PENDING],
  ['has', FRIEND],
])('a request to somebody who %s sent one, too, leads to status %i', async (_, answered) => {
  service.answer = () => ({ error_code: 0, message: 'Done', data: { receiver_id: MAI, status: answered } });
  await addFriend(MAI);
  expect([status(), shownNotice.get()?.title]).toEqual([answered, 'Done']);
});

test('a refusal, also one with a success status, never turns a friend back into a request', async () => {
  store.dispatch(RelationActions.updateFriendStatus({ id: MAI, status: RECEIVE }));
  const refusal = later<Envelope<unknown>>();
  service.answer = () => refusal.promise;
  const repeated = acceptRequest(MAI);
  store.dispatch(RelationActions.updateFriendStatus({ id: MAI, status: FRIEND }));
  refusal.give({ error_code: 404, message: 'Gone', data: null });
  await expect(repeated).rejects.toThrow('Gone');
  expect(status()).toBe(FRIEND);
});

test('whoever answers a request too late sees how the two stand now', async () => {
  store.dispatch(RelationActions.updateFriendStatus({ id: MAI, status: RECEIVE }));
  service.answer = ({ line }) =>
    line.endsWith('/list-status-friends')
      ? { error_code: 0, data: [{ receiver_id: MAI, status: NONE }] }
      : { error_code: 404, message: 'Gone', data: null };
  await expect(acceptRequest(MAI)).rejects.toThrow('Gone');
  await vi.waitFor(() => expect(status()).toBe(NONE));
});

test.each([
  ['got lost', new Error('lost')],
  ['was a refusal of the same request, sent again', { error_code: 404, message: 'Gone', data: null }],
])('a request is accepted, though the answer %s', async (_, answer) => {
  store.dispatch(RelationActions.updateFriendStatus({ id: MAI, status: RECEIVE }));
  service.answer = ({ line }) =>
    line.endsWith('/list-status-friends') ? { error_code: 0, data: [{ receiver_id: MAI, status: FRIEND }] } : answer;
  await acceptRequest(MAI);
  expect(status()).toBe(FRIEND);
});

test('what the service told before the learner did something comes too late', async () => {
  await followService(MAI, async () => statsWith(NONE));
  expect(status()).toBe(NONE);

  const old = later<FriendStats>();
  const following = followService(MAI, () => old.promise);
  service.answer = () => ({ error_code: 0, data: { receiver_id: MAI, status: PENDING } });
  await addFriend(MAI);
  // Back where it was, and still newer.
  await cancelRequest(MAI);
  old.give(statsWith(PENDING));
  await following;
  expect(status()).toBe(NONE);
});

test('a list tells how the learner stands to everybody but those whom a press has changed since', async () => {
  const answer = later<Envelope<FriendRow[]>>();
  const list = followList(() => answer.promise)();
  await acceptRequest(MAI);
  answer.give({ error_code: 0, data: [MAI, 1102].map((id) => ({ id, status: RECEIVE }) as FriendRow) });
  await list;
  expect([status(), store.getState().relation.friends.entities[1102]?.status]).toEqual([FRIEND, RECEIVE]);
});

test('answers to a learner who has signed out concern nobody else', async () => {
  const answers = [later<FriendStats>(), later<Envelope<unknown>>()] as const;
  service.answer = () => answers[1].promise;
  const all = [followService(MAI, () => answers[0].promise), addFriend(MAI)];
  store.dispatch(UserActions.logout());
  answers[0].give(statsWith(FRIEND));
  answers[1].give({ error_code: 0, data: null });
  await Promise.all(all);
  expect(status()).toBeUndefined();
});
