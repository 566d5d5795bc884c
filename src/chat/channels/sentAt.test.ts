import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { sentAt } from './sentAt';

beforeEach(() => void vi.useFakeTimers({ now: new Date(2027, 2, 5, 23, 30) }));
afterEach(() => void vi.useRealTimers());

test.each([
  ['this evening', new Date(2027, 2, 5, 21, 5), '09:05 PM'],
  ['after midnight', new Date(2027, 2, 5, 0, 10), '12:10 AM'],
  ['yesterday', new Date(2027, 2, 4, 23, 50), '04/03'],
])('of what was said %s', (_, moment, shown) => expect(sentAt(moment.getTime() / 1000)).toBe(shown));
