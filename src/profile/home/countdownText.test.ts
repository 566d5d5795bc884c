import { expect, test } from 'vitest';

import { countdownText } from './countdownText';

test.each([
  [3665, '01:01:05'],
  [3 * 86_400, '72:00:00'],
  [360_000, '100:00:00'],
  [0, '00:00:00'],
  [-1, ''],
])('%i seconds read "%s"', (seconds, text) => expect(countdownText(seconds)).toBe(text));
