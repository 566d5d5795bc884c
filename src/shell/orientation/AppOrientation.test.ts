import { expect, test, vi } from 'vitest';

import { AppOrientation } from './AppOrientation';

test.each([
  ['phone', 'PORTRAIT', ['portrait', 'any', 'portrait']],
  ['mix', 'PORTRAIT', ['any', 'any', 'any']],
  ['tablet', 'LANDSCAPE-LEFT', ['landscape', 'landscape', 'landscape']],
] as const)('a %s stands %s, and is locked at start, for a lesson and after it', (layout, start, locks) => {
  const lock = vi.fn();
  const done = vi.fn();
  const app = new AppOrientation({ lock, listen: () => () => undefined }, layout);
  app.start();
  app.onLockRoom();
  app.onUnlockRoom(done);
  expect(app.kind.get()).toBe(start);
  expect(lock.mock.calls.flat()).toEqual(locks);
  expect(done).toHaveBeenCalledOnce();
});
