import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import { Signal } from '../../Signal';
import { EngineEvents } from '../EngineEvents';
import type { ChannelMember, FromService } from '../signalling';
import { Channel } from './Channel';

interface Service {
  greet: (silence: number) => { member: ChannelMember };
  hear: (message: FromService) => void;
  lost: () => void;
}

let service: Service;
const say = vi.fn();

vi.mock('../../ServiceSocket', () => ({
  ServiceSocket: class {
    send = say;
    close = vi.fn();
    constructor(_address: string, handlers: Service) {
      service = handlers;
    }
  },
}));

vi.mock('./Peer', () => ({
  Peer: class {
    connection = { connectionState: 'connected' };
    offer = vi.fn();
    resume = vi.fn();
    close = vi.fn();
    member: ChannelMember;
    constructor(member: ChannelMember) {
      this.member = member;
    }
  },
}));

const OUT_AFTER_MS = 30_000;
const other: ChannelMember = { id: 7, session: 'first', audio: true, video: false };

function enter(patience?: number) {
  const events = new EngineEvents();
  const expelled = vi.fn();
  const gone = vi.fn();
  events.on('onUserOffline', gone);
  const interruptions: boolean[] = [];
  events.on('onInterruption', ({ isOver }) => interruptions.push(isOver));
  const credential = { token: 'token', channel: 'room', uid: 1, speaks: true };
  const channel = new Channel('/media', credential, {
    events,
    expelled,
    patience,
    streamsChanged: new Signal(),
    tracks: () => ({ audio: undefined, video: undefined }),
    sending: () => ({ audio: false, video: false }),
  });
  comeBack(Infinity);
  return { channel, expelled, gone, interruptions };
}

function comeBack(silence: number): void {
  service.greet(silence);
  service.hear({ type: 'welcome', members: [other], lost: [] });
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it.each([
  { of: 'a group', patience: OUT_AFTER_MS, cut: OUT_AFTER_MS - 1000, isOut: false },
  { of: 'a group', patience: OUT_AFTER_MS, cut: OUT_AFTER_MS, isOut: true },
  { of: 'a lesson', patience: undefined, cut: 60 * OUT_AFTER_MS, isOut: false },
])('after $cut ms without the service, is the learner out of $of? $isOut', ({ patience, cut, isOut }) => {
  const { expelled, interruptions } = enter(patience);
  // Every new attempt to reach the service fails as the first did.
  for (let time = 0; time < cut; time += 1000) {
    service.lost();
    vi.advanceTimersByTime(1000);
  }
  expect(expelled.mock.calls).toEqual(isOut ? [[false]] : []);
  if (isOut) return;
  comeBack(cut);
  expect(interruptions).toEqual(patience ? [false, true] : []);
  vi.advanceTimersByTime(2 * OUT_AFTER_MS);
  expect(expelled).not.toHaveBeenCalled();
});

it('gives up a member whom the service has lost, unless they come back', () => {
  const { channel, gone } = enter(OUT_AFTER_MS);
  const left = { type: 'left', id: other.id, session: other.session, lost: true } as const;
  service.hear(left);
  vi.advanceTimersByTime(OUT_AFTER_MS - 1000);
  service.hear({ type: 'joined', member: other });
  expect(channel.peers.get(other.id)?.resume).toHaveBeenCalled();
  vi.advanceTimersByTime(OUT_AFTER_MS);
  expect(gone).not.toHaveBeenCalled();

  service.hear(left);
  vi.advanceTimersByTime(OUT_AFTER_MS);
  expect(gone.mock.calls).toEqual([[{ uid: other.id }]]);
});

const newcomer = { ...other, session: 'second' };

it.each([
  { has: 'stayed', members: [other], lost: [], becomes: 'kept' },
  { has: 'been cut off, too', members: [], lost: [other], becomes: 'kept' },
  { has: 'joined anew', members: [newcomer], lost: [], becomes: 'new' },
  { has: 'joined anew and been cut off', members: [], lost: [newcomer], becomes: 'over' },
  { has: 'left', members: [], lost: [], becomes: 'over' },
])('after a cut a voice that flows goes on, and one whose member has $has is $becomes', (meanwhile) => {
  const { channel } = enter();
  const friend = { ...other, id: 8 };
  service.hear({ type: 'joined', member: friend });
  const [before, friends] = [other, friend].map(({ id }) => channel.peers.get(id));
  service.lost();
  service.greet(20_000);
  service.hear({ type: 'welcome', members: [...meanwhile.members, friend], lost: meanwhile.lost });

  expect(channel.peers.get(friend.id)).toBe(friends);
  expect(friends!.close).not.toHaveBeenCalled();
  const now = channel.peers.get(other.id);
  expect(now === before ? 'kept' : now ? 'new' : 'over').toBe(meanwhile.becomes);
});

it('joins anew when a voice has broken for good: the other side would wait for it', () => {
  const { channel } = enter();
  const friend = { ...other, id: 8 };
  service.hear({ type: 'joined', member: friend });
  Object.assign(channel.peers.get(other.id)!.connection, { connectionState: 'failed' });
  const { member } = service.greet(1000);
  service.hear({ type: 'welcome', members: [other, friend], lost: [] });
  expect(say).toHaveBeenLastCalledWith(expect.objectContaining({ type: 'join' }));
  expect(say).not.toHaveBeenLastCalledWith(expect.objectContaining({ member }));
});
