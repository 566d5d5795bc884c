import { expect, test } from 'vitest';

import type { NewCommunityRoom } from '../../api/groupTalk';
import { accepted } from '../../http';
import type { UserRecord } from '../../model/records';
import { shownToast } from '../../notices';
import { FakeService } from '../../testing/FakeService';
import { store } from '../store';
import { UserActions } from '../userSlice';
import {
  acceptInviteToSpeakAction,
  createCommunityRoomAction,
  kickMemberAction,
  raiseHandCreateAction,
  registerReminderAction,
} from './actions';

const TEA: NewCommunityRoom = { topic_title: 'Tea', allow_raise: true, type: 1, recommend_level: -1 };

test('a lost answer to the creation leaves no second room, and none is called failed that is there', async () => {
  const service = new FakeService();
  let isOffline = true;
  service.answer = ({ line }) =>
    line.startsWith('GET') && !isOffline ? { error_code: 0, data: [{ ...TEA, id: 'tea' }] } : new Error('no answer');
  const create = async () => accepted(await store.dispatch(createCommunityRoomAction(TEA)).unwrap())?.id;
  await expect(create()).rejects.toBeDefined();
  expect(shownToast.get()?.type).toBe('error');
  shownToast.set(undefined);

  isOffline = false;
  expect(await create()).toBe('tea');
  expect(service.requests.filter(({ line }) => line.startsWith('POST'))).toHaveLength(1);
  expect(await create()).toBe('tea');
  expect(service.requests.filter(({ line }) => line.startsWith('POST'))).toHaveLength(2);
  expect(shownToast.get()).toBeUndefined();
});

const REFUSED = { error_code: 3504, message: 'Not any more.', data: null };
const member = { communityRoomId: 'r', targetUserId: 8 };

test.each([
  ['an accepted invitation', () => acceptInviteToSpeakAction('r'), { speakers: [{ user_id: 4 }] }],
  ['a member who was removed', () => kickMemberAction(member), { audiences: [{ user_id: 4 }] }],
  ['a raised hand', () => raiseHandCreateAction('r'), { member_raise_hand: [4] }],
  ['a reminder', () => registerReminderAction('r'), { is_subscribed: true }],
])('the room tells of %s, though the answer got lost or the second one was refused', async (_, action, room) => {
  store.dispatch(UserActions.updateInfo({ id: 4 } as UserRecord));
  const service = new FakeService();
  for (const answer of [new Error('lost'), REFUSED]) {
    service.answer = ({ line }) => (line.startsWith('GET') ? { error_code: 0, data: { id: 'r', ...room } } : answer);
    shownToast.set(undefined);
    await store.dispatch(action() as ReturnType<typeof kickMemberAction>);
    expect(shownToast.get()?.type).not.toBe('error');
  }
});
