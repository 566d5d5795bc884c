import { expect, test } from 'vitest';

import { plainNumber } from './plainNumber';

test.each([
  ['0912345678', '0912345678'],
  ['0912 345 678', '0912345678'],
  ['+84 912-345-678', '912345678'],
  ['+66 81 234 5678', '+66812345678'],
  ['84912345678', '84912345678'],
  [' first.last@tavo-mail.example ', 'first.last@tavo-mail.example'],
])('%s behind +84', (text, number) => expect(plainNumber(text, '+84')).toBe(number));
