import { expect, test } from 'vitest';

import { isOutsideAddress, isWebAddress, shownAddress } from './address';

test.each([
  ['https://tavo.example/a', true, true],
  ['HTTP://tavo.example', true, true],
  ['mailto:help@tavo.example', true, false],
  ['tel:+84900000001', true, false],
  ['javascript:alert(1)', false, false],
  [' javascript:alert("https://")', false, false],
  ['file:///etc/passwd', false, false],
  ['intent://x#Intent;end', false, false],
  ['/vi/legal', false, false],
  ['https://', true, false],
])('%s: outside %s, inside %s', (address, outside, inside) => {
  expect([isOutsideAddress(address), isWebAddress(address)]).toEqual([outside, inside]);
});

test.each([
  ['https://a.example/play?id=7&token=abc&api_token=', 'https://a.example/play?id=7'],
  ['https://a.example/#access_token=abc', 'https://a.example/'],
  ['https://a.example/p?k=eyJhbGciOiJIUzI1NiJ9.eyJzdWIiOiIxIn0.c2ln', 'https://a.example/p'],
  ['https://linh:pass@a.example/p#part-2', 'https://a.example/p#part-2'],
  [
    'https://a.example/search?q=how%20to%20order%20a%20coffee%20in%20english',
    'https://a.example/search?q=how+to+order+a+coffee+in+english',
  ],
  ['not an address', 'not an address'],
])('shows %s as %s', (address, shown) => expect(shownAddress(address)).toBe(shown));
