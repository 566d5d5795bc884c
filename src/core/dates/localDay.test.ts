/*
 * Checks that a day's text and its local `Date` turn into each other without a shift.
 */
import { expect, test } from 'vitest';

import { dayOf, dayText } from './localDay';

test.each(['2001-09-30', '1948-02-29', '2027-01-01'])('%s stays the same day on every device', (text) => {
  const day = dayOf(text);
  expect(day?.getHours()).toBe(0);
  expect(day && dayText(day)).toBe(text);
});

// `Date` rolls 2001-02-30 over to 2 March; the changed month gives it away.
test.each([undefined, null, '', '2001', '2001-02-30', '30/09/2001', 'soon'])('%s is no day', (text) =>
  expect(dayOf(text)).toBeUndefined(),
);
