import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import type { RoomRecord } from '@/core/model/roomRecords';
import { State } from '@/core/State';
import type { RoomSnapshot } from '@/realtime/room/types';

import { RoomHealth } from './RoomHealth';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function lesson(currentState: 'joined' | 'closed', hasVoice: boolean) {
  const room = { id: 'r1' } as RoomRecord;
  const snapshot = new State<RoomSnapshot>({ currentState, room, isSynced: true });
  const media = { isJoined: new State(hasVoice), isMuted: new State(false) };
  const cameras = new State<readonly number[]>([]);
  const sync = vi.fn(async () => undefined);
  const tell = vi.fn();
  const isConnected = vi.fn(() => true);
  const health = new RoomHealth({ room: { snapshot, sync }, media, cameras, isConnected, tell });
  const turn = (next: 'joined' | 'closed') => snapshot.set({ currentState: next, room, isSynced: true });
  return { health, turn, snapshot, ...media, cameras, sync, tell, isConnected };
}

test('reports on joining and every 30 seconds, until the room is left', () => {
  const { health, turn, snapshot, cameras, isConnected, isMuted, sync, tell } = lesson('closed', true);
  const stop = health.start();
  expect(tell).not.toHaveBeenCalled();
  turn('joined');
  const well = { agora: true, mic: true, cam: false, room_id: 'r1', socket: true };
  expect(tell.mock.calls).toEqual([[well]]);

  // Members who come and go are no other room.
  snapshot.set({ ...snapshot.get() });
  cameras.set([7, 0]);
  isMuted.set(true);
  isConnected.mockReturnValue(false);
  vi.advanceTimersByTime(30_000);
  expect(tell).toHaveBeenCalledTimes(2);
  expect(tell).toHaveBeenLastCalledWith({ ...well, mic: false, cam: true, socket: false });

  turn('closed');
  vi.advanceTimersByTime(30_000);
  expect(tell).toHaveBeenCalledTimes(3);
  stop();
  turn('joined');
  vi.advanceTimersByTime(60_000);
  expect(tell).toHaveBeenCalledTimes(3);
  expect(sync).not.toHaveBeenCalled();
});

test('asks for the room every 15 seconds while its voice channel is missing', () => {
  const { health, turn, snapshot, isJoined, sync } = lesson('joined', false);
  sync.mockRejectedValueOnce(new Error('offline'));
  const stop = health.start();
  vi.advanceTimersByTime(14_999);
  // Other news of the room don't put it off.
  snapshot.set({ ...snapshot.get() });
  expect(sync).not.toHaveBeenCalled();
  vi.advanceTimersByTime(15_001);
  expect(sync).toHaveBeenCalledTimes(2);

  isJoined.set(true);
  vi.advanceTimersByTime(30_000);
  isJoined.set(false);
  vi.advanceTimersByTime(15_000);
  expect(sync).toHaveBeenCalledTimes(3);
  turn('closed');
  vi.advanceTimersByTime(30_000);
  turn('joined');
  stop();
  vi.advanceTimersByTime(30_000);
  expect(sync).toHaveBeenCalledTimes(3);
});
