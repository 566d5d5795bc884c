import { EventEmitter } from 'node:events';

import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { WebSocket } from 'ws';

import type { FromService, ToService } from '../../src/platform/media/signalling.ts';
import { createWorld } from '../world/world.ts';
import { MediaRelay } from './media.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('tells the others of a member whose network has gone without a word', () => {
  const world = createWorld();
  const relay = new MediaRelay(world);
  const [room] = world.communityRooms.all;
  const [stays, goes] = room!.speakers.slice(0, 2).map(({ user_id: id }) => {
    const told: FromService[] = [];
    const socket = Object.assign(new EventEmitter(), {
      send: (text: string) => void told.push(JSON.parse(text) as FromService),
      terminate: () => socket.emit('close'),
    });
    const say = (message: ToService) => void socket.emit('message', JSON.stringify(message));
    relay.connect(socket as unknown as WebSocket);
    const member = { id, session: String(id), audio: true, video: false };
    say({ type: 'join', channel: room!.id, token: world.mediaPasses.issue(room!.id, id), member, speaks: true });
    return { id, told, say };
  });
  for (let second = 0; second < 30; second++) {
    vi.advanceTimersByTime(1000);
    stays!.say({ type: 'ping' });
  }
  expect(stays!.told.filter(({ type }) => type === 'left')).toEqual([
    { type: 'left', id: goes!.id, session: String(goes!.id), lost: true },
  ]);
});
