import { expect, test, vi } from 'vitest';

import { countDown } from './countDown';

test.each([
  ['a broken second', 65.4, ['01:04', '01:03'], ['00:00', '', 'end']],
  ['whole seconds', 60, ['00:59', '00:58'], ['00:01', '00:00']],
  ['less than a second', 0.6, ['', 'end'], ['', 'end']],
])('a recording of %s', (_, seconds, first, last) => {
  vi.useFakeTimers();
  const seen: string[] = [];
  countDown(
    seconds,
    (text) => seen.push(text),
    () => seen.push('end'),
  );
  vi.advanceTimersByTime(seconds * 1000 + 10_000);
  expect(seen.slice(0, first.length)).toEqual(first);
  expect(seen.slice(-last.length)).toEqual(last);
  vi.useRealTimers();
});
