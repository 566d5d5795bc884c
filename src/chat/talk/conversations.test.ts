import { expect, test } from 'vitest';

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
