import { EventEmitter } from 'node:events';

import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { WebSocket } from 'ws';

import type { FromService, ToService } from '../../src/platform/media/signalling.ts';
import { createWorld } from '../world/world.ts';
import { MediaRelay } from './media.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** A room's channel, and what brings the room's first speakers into it. */
function openChannel() {
  const world = createWorld();
  const relay = new MediaRelay(world);
  const [room] = world.communityRooms.all;
  const { id: channel, speakers } = room!;
  return speakers.map(({ user_id: id }) => () => {
    const told: FromService[] = [];
    const socket = Object.assign(new EventEmitter(), {
      send: (text: string) => void told.push(JSON.parse(text) as FromService),
      close: () => socket.emit('close'),
      terminate: () => socket.emit('close'),
    });
    const say = (message: ToService) => void socket.emit('message', JSON.stringify(message));
    relay.connect(socket as unknown as WebSocket);
    const member = { id, session: String(id), audio: true, video: false };
    say({ type: 'join', channel, token: world.mediaPasses.issue(channel, id), member, speaks: true });
    return { id, member, told, say, cut: socket.terminate };
  });
}

it('tells the others of a member whose network has gone without a word', () => {
  const [stays, goes] = openChannel()
    .slice(0, 2)
    .map((join) => join());
  for (let second = 0; second < 30; second++) {
    vi.advanceTimersByTime(1000);
    stays!.say({ type: 'ping' });
  }
  expect(stays!.told.filter(({ type }) => type === 'left')).toEqual([
    { type: 'left', id: goes!.id, session: String(goes!.id), lost: true },
  ]);
});

it('tells whoever comes back who may do so as well, and who has left', () => {
  const joins = openChannel().slice(0, 3);
  const [first, second, third] = joins.map((join) => join());
  for (const member of [first, second, third]) member!.cut();
  const isBack = joins[2]!();
  isBack.say({ type: 'leave' });
  expect(joins[0]!().told).toEqual([{ type: 'welcome', members: [], lost: [second!.member] }]);
  expect(joins[1]!().told).toEqual([{ type: 'welcome', members: [first!.member], lost: [] }]);
});
