import { expect, test, vi } from 'vitest';

import { session } from '@/core/session/session';

import { listenedTopic, useListenRoomModal } from './listenRoom';

vi.mock('@/shell/tracking', () => ({ TrackingService: { marketing: vi.fn() } }));

test('recordings that were open at the end of a session are not there for the next learner', async () => {
  useListenRoomModal().open(13);
  await vi.waitFor(() => expect(listenedTopic.get()).toEqual({ topicID: 13, title: '' }));
  session.end();
  expect(listenedTopic.get()).toBeUndefined();
});
