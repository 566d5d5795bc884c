import { expect, test, vi } from 'vitest';

import { joinRoomAction } from '@/core/store/groupTalk/actions';
import { store } from '@/core/store/store';
import { logoutAction } from '@/core/store/userSlice';
import { FakeService } from '@/core/testing/FakeService';

const done = vi.hoisted((): string[] => []);
vi.mock('../services', () => ({ voice: { onLeave: () => done.push('silent') } }));
vi.mock('../room/roomPage', () => ({ roomPage: { close: () => done.push('closed') } }));
vi.mock('@/shell/router', () => ({ $router: {} }));
vi.mock('@/shell/tracking', () => ({ track: () => undefined }));

await import('./leave');

test('whoever signs out leaves the room first', async () => {
  const service = new FakeService();
  const room = { id: 'r', speakers: [], audiences: [] };
  service.answer = () => ({ error_code: 0, data: { room } });
  await store.dispatch(joinRoomAction({ roomId: 'r' }));
  await store.dispatch(logoutAction());
  expect(done).toEqual(['silent', 'closed']);
  expect(service.requests.map(({ line }) => line.replace(/.*\//, ''))).toEqual(['join', 'leave', 'logout']);
});
