import { beforeEach, expect, it, vi } from 'vitest';

import { openSound } from './openSound.native';

/** Android's, which closes later than it is told, and opens nothing before. */
const phone = vi.hoisted(() => ({ isOpen: false }));

vi.mock('react-native', () => ({ Platform: { OS: 'android' } }));
vi.mock('@livekit/react-native', () => ({
  AudioSession: {
    configureAudio: async () => undefined,
    startAudioSession: async () => void (phone.isOpen = true),
    stopAudioSession: async () => void setTimeout(() => (phone.isOpen = false), 100),
  },
}));

beforeEach(() => void vi.useFakeTimers());

it.each([0, 50])('opens the sound for a talk that begins %i ms after another', async (pause) => {
  const end = openSound();
  await vi.advanceTimersByTimeAsync(1000);
  end();
  if (pause) await vi.advanceTimersByTimeAsync(pause);
  const endNext = openSound();
  await vi.advanceTimersByTimeAsync(1000);
  expect(phone.isOpen).toBe(true);
  endNext();
  endNext();
  await vi.advanceTimersByTimeAsync(1000);
  expect(phone.isOpen).toBe(false);
});
