import { expect, test } from 'vitest';

import { withoutCountryCode } from './withoutCountryCode';

test.each([
  ['84912345678', '912345678'],
  ['849123456789', '912345678'],
  ['8491234567', undefined],
  ['084912345678', undefined],
])('a country code inside the number %s', (phone, rest) => expect(withoutCountryCode(phone)).toBe(rest));
