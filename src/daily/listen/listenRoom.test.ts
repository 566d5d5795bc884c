import { expect, test, vi } from 'vitest';

import { session } from '@/core/session/session';

import { listenedTopic, useListenRoomModal } from './listenRoom';

vi.mock('@/shell/tracking', () => ({ TrackingEvents: {}, TrackingService: { marketing: vi.fn() } }));

test('recordings that are open or about to open when a session ends are not there for the next learner', async () => {
  const { open } = useListenRoomModal();
  await open(13);
  expect(listenedTopic.get()).toEqual({ topicID: 13, title: '' });
  const opening = open(14);
  session.end();
  expect(listenedTopic.get()).toBeUndefined();
  await opening;
  expect(listenedTopic.get()).toBeUndefined();
});
