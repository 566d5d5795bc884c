import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import type { MediaEngine } from '@/platform/media/types';

import { MediaSession } from './MediaSession';
import { RoomCamera } from './RoomCamera';

const credential = { token: 'token', channel: '5', member_id: 7, role: 'user' };

let results: number[];
let engine: MediaEngine;
let appId: string;
let isConnected: boolean;
let tracked: string[];
let session: MediaSession;
let giveSoundBack: () => void;

beforeEach(() => {
  vi.useFakeTimers();
  results = [];
  tracked = [];
  appId = '';
  isConnected = true;
  engine = {
    initialize: vi.fn(() => 0),
    prepareAudio: vi.fn(),
    joinChannel: vi.fn(async () => results.shift() ?? 0),
    leaveChannel: vi.fn(),
    enableVideo: vi.fn(),
    disableVideo: vi.fn(),
    enableAudio: vi.fn(async () => 0),
    enableLocalAudio: vi.fn(),
    enableLocalVideo: vi.fn(),
    muteLocalVideoStream: vi.fn(),
    on: () => () => undefined,
  };
  session = new MediaSession({
    engine,
    camera: new RoomCamera(engine),
    appId: () => appId,
    syncConfiguration: async () => void (appId = 'fetched'),
    isConnected: () => isConnected,
    track: (name) => tracked.push(name),
    onAudioSession: (listener) => {
      giveSoundBack = listener;
      return () => undefined;
    },
    sendPermissionAlertIfNeed: () => tracked.push('alert'),
  });
});

afterEach(() => vi.useRealTimers());

it('tries three times, and three failures do not bar the next join', async () => {
  results = [-1, -1, -1, 0];
  void session.onJoin(credential);
  await vi.advanceTimersByTimeAsync(9000);
  expect(session.isJoined.get()).toBe(false);
  expect(tracked).toEqual(['AGORA_FAILED_JOIN', 'AGORA_FAILED_JOIN', 'AGORA_FAILED_JOIN', 'alert']);
  await session.onJoin(credential);
  expect(session.isJoined.get()).toBe(true);
});

it('fetches the app id for an engine that has none', async () => {
  results = [-7, 0];
  void session.onJoin(credential);
  await vi.advanceTimersByTimeAsync(3000);
  expect(engine.initialize).toHaveBeenCalledWith('fetched');
  expect(session.isJoined.get()).toBe(true);
});

it.each([-101, undefined])(
  'tells at once of an engine that answers its start with %s, until it joins',
  async (answer) => {
    vi.mocked(engine.initialize).mockReturnValue(answer as number);
    isConnected = false;
    session.install('refused');
    results = [-7, -7, -7, -7, 0];
    void session.onJoin(credential);
    await vi.advanceTimersByTimeAsync(0);
    expect(session.isUnavailable.get()).toBe(true);
    await vi.advanceTimersByTimeAsync(9000);
    void session.onJoin(credential);
    await vi.advanceTimersByTimeAsync(0);
    expect(session.isUnavailable.get()).toBe(true);
    await vi.advanceTimersByTimeAsync(3000);
    expect([session.isJoined.get(), session.isUnavailable.get()]).toEqual([true, false]);
  },
);

it('takes a join that fails for the fault of the network, unless that was there after each attempt', async () => {
  const failToJoin = async (connectsAfter: number) => {
    isConnected = false;
    results = [-1, -1, -1];
    void session.onJoin(credential);
    await vi.advanceTimersByTimeAsync(connectsAfter);
    isConnected = true;
    await vi.advanceTimersByTimeAsync(8000 - connectsAfter);
    const isToldEarly = session.isUnavailable.get();
    await vi.advanceTimersByTimeAsync(1000);
    return [isToldEarly, session.isUnavailable.get()];
  };
  expect(await failToJoin(4000)).toEqual([false, false]);
  // A lesson goes on after a reload before the events come in.
  expect(await failToJoin(500)).toEqual([false, true]);
  session.onLeave();
  expect(session.isUnavailable.get()).toBe(false);
});

it('makes no further attempt after the learner has left', async () => {
  results = [-1];
  void session.onJoin(credential);
  await vi.advanceTimersByTimeAsync(100);
  session.onLeave();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(engine.joinChannel).toHaveBeenCalledTimes(1);
});

it('shows a microphone that cannot be had as off, until the learner turns it on with success', async () => {
  vi.mocked(engine.enableAudio).mockResolvedValue(-1);
  await session.onJoin(credential);
  await vi.advanceTimersByTimeAsync(20_000);
  session.setMicroEnabled(true);
  await vi.advanceTimersByTimeAsync(0);
  expect(session.isMuted.get()).toBe(true);

  vi.mocked(engine.enableAudio).mockResolvedValue(0);
  session.setMicroEnabled(true);
  await vi.advanceTimersByTimeAsync(0);
  expect(session.isMuted.get()).toBe(false);
});

it('keeps a microphone closed that was muted, whenever the engine has opened it', async () => {
  const isOpen = vi.fn();
  vi.mocked(engine.enableLocalAudio).mockImplementation(isOpen);
  let open = (): void => undefined;
  vi.mocked(engine.enableAudio).mockImplementation(
    () =>
      new Promise((resolve) => {
        open = () => {
          isOpen(true);
          resolve(0);
        };
      }),
  );
  await session.onJoin(credential);
  session.setMicroEnabled(false);
  open();
  await vi.advanceTimersByTimeAsync(0);
  expect(isOpen).toHaveBeenLastCalledWith(false);
  giveSoundBack();
  open();
  await vi.advanceTimersByTimeAsync(0);
  expect(isOpen).toHaveBeenLastCalledWith(false);
});

it('comes back into a lesson as the learner left it, and restricted learners in silence', async () => {
  const isOpen = () => vi.mocked(engine.enableLocalAudio).mock.calls.at(-1)?.[0];
  await session.onJoin(credential);
  session.setMicroEnabled(false);
  session.onLeave();
  await session.onJoin(credential);
  await vi.advanceTimersByTimeAsync(0);
  expect([session.isMuted.get(), isOpen()]).toEqual([true, false]);

  session.onLeave();
  await session.onJoin({ ...credential, channel: '6' });
  await vi.advanceTimersByTimeAsync(0);
  expect([session.isMuted.get(), isOpen()]).toEqual([false, true]);

  session.onLeave();
  await session.onJoin({ ...credential, channel: '7' }, true);
  expect([session.isMuted.get(), isOpen()]).toEqual([true, false]);
});
