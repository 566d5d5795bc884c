import { expect, test } from 'vitest';

import { shownNotice } from '@/core/notices';
import { session } from '@/core/session/session';
import { FakeService } from '@/core/testing/FakeService';

import { channelConversation, roomConversation } from './conversations';

test('a talk is kept until its learner signs out, and apart from others with the same number', async () => {
  const service = new FakeService();
  const message = { id: 'm', nonce: 'n', sender: { id: 1, name: '', avatar: '' }, message: 'Hello', sent_at: 1 };
  service.answer = () => ({ error_code: 0, data: [{ ...message, sequence: 1 }] });
  const shown = (talk = roomConversation('7')) => talk.messages.get().map(({ text }) => text);
  await roomConversation('7').refresh();
  expect([shown(), shown(channelConversation('7'))]).toEqual([['Hello'], []]);
  session.end();
  expect(shown()).toEqual([]);
});

test('a refusal says why a message stays unsent, a broken connection needs no words', async () => {
  const service = new FakeService();
  const talk = channelConversation('8');
  const send = (_id: string) =>
    talk.send([{ _id, user: { _id: 1, name: '', avatar: '' }, text: 'Hello', createdAt: 1 }]);
  service.answer = () => new Error('lost');
  await send('a');
  expect(shownNotice.get()).toBeUndefined();
  service.answer = () => ({ error_code: 1, message: 'Not your friend', data: null });
  await send('b');
  expect(shownNotice.get()?.title).toBe('Not your friend');
  expect(talk.messages.get().map(({ error }) => error)).toEqual([true, true]);
});
