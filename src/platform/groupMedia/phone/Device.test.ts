import { Track } from 'livekit-client';
import { expect, it, vi } from 'vitest';

import { Device, type Member } from './Device';

function setUp() {
  let allow = (): void => undefined;
  const allowed = new Promise<void>((resolve) => (allow = resolve));
  const publication = { isMuted: false, mute: async () => set(true), unmute: async () => set(false) };
  const set = (isMuted: boolean) => Object.assign(publication, { isMuted });
  const track = { stop: vi.fn() };
  const published: unknown[] = [];
  const member = {
    getTrackPublication: () => (published.length > 0 ? publication : undefined),
    createTracks: vi.fn(() => allowed.then(() => [track])),
    publishTrack: async (one: unknown) => void published.push(one),
  } as unknown as Member;
  return { microphone: new Device(member, Track.Source.Microphone, 'audio'), member, allow, track, published };
}

it('closes a device again that was switched off while it opened', async () => {
  const { microphone, member, allow, track, published } = setUp();
  const on = microphone.turn(true);
  await vi.waitFor(() => expect(member.createTracks).toHaveBeenCalled());
  const off = microphone.turn(false);
  allow();
  expect(await Promise.all([on, off])).toEqual([false, false]);
  expect(published).toEqual([]);
  expect(track.stop).toHaveBeenCalled();
});

it('opens it once, and after many presses it is as the last one said', async () => {
  const { microphone, member, allow, published } = setUp();
  allow();
  expect(await Promise.all([true, false, true].map((isOn) => microphone.turn(isOn)))).toEqual([true, true, true]);
  expect(await microphone.turn(false)).toBe(false);
  expect(await microphone.turn(true)).toBe(true);
  expect(published).toHaveLength(1);
  expect(member.createTracks).toHaveBeenCalledTimes(1);
});
