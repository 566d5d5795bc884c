import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import { Signal } from '../../Signal';
import { EngineEvents } from '../EngineEvents';
import type { ChannelMember, FromService } from '../signalling';
import { Channel } from './Channel';

interface Service {
  greet: (silence: number) => unknown;
  hear: (message: FromService) => void;
  lost: () => void;
}

let service: Service;

vi.mock('../../ServiceSocket', () => ({
  ServiceSocket: class {
    send = vi.fn();
    close = vi.fn();
    constructor(_address: string, handlers: Service) {
      service = handlers;
    }
  },
}));

vi.mock('./Peer', () => ({
  Peer: class {
    isEstablished = true;
    offer = vi.fn();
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
  service.hear({ type: 'welcome', members: [other] });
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
  const { gone } = enter(OUT_AFTER_MS);
  const left = { type: 'left', id: other.id, session: other.session, lost: true } as const;
  service.hear(left);
  vi.advanceTimersByTime(OUT_AFTER_MS - 1000);
  service.hear({ type: 'joined', member: other });
  vi.advanceTimersByTime(OUT_AFTER_MS);
  expect(gone).not.toHaveBeenCalled();

  service.hear(left);
  vi.advanceTimersByTime(OUT_AFTER_MS);
  expect(gone.mock.calls).toEqual([[{ uid: other.id }]]);
});
