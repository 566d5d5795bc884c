import { expect, it } from 'vitest';

import { placeOf } from './placeOf';

const tokenOf = (payload: string) => `head.${Buffer.from(payload).toString('base64url')}.signature`;

it.each([
  // Base64url writes these two with letters that plain base64 doesn't know.
  [tokenOf('{"room":"r?>~~~","sub":"1004"}'), { channel: 'r?>~~~', uid: 1004 }],
  [tokenOf('{"room":"r1","sub":"somebody"}'), undefined],
  [tokenOf('{"sub":"1004"}'), undefined],
  [tokenOf('null'), undefined],
  ['no token', undefined],
])('%s', (token, place) => expect(placeOf(token)).toEqual(place));
