import { expect, it, vi } from 'vitest';

import { Capture } from './Capture';

it('gives a device back that opens after it was closed, and tells nobody of it', async () => {
  let allow = (_stream: unknown): void => undefined;
  const opened = new Promise((resolve) => (allow = resolve));
  vi.stubGlobal('navigator', { mediaDevices: { getUserMedia: () => opened } });
  const microphone = new Capture({ audio: true });
  microphone.onChange = vi.fn();
  const opening = microphone.open();
  microphone.close();
  const track = { stop: vi.fn() };
  allow({ getTracks: () => [track] });
  expect([await opening, microphone.track]).toEqual([false, undefined]);
  expect(track.stop).toHaveBeenCalled();
  expect(microphone.onChange).not.toHaveBeenCalled();
});
