import { expect, test } from 'vitest';

import { isSendKey } from './isSendKey';

const enter = { key: 'Enter', shiftKey: false, isComposing: false, keyCode: 13 };

test.each([
  ['Enter sends', {}, true],
  ['with Shift it begins a line', { shiftKey: true }, false],
  ['it may end a Vietnamese word', { isComposing: true }, false],
  ['in Safari, too', { keyCode: 229 }, false],
])('%s', (_what, more, sends) => expect(isSendKey({ ...enter, ...more })).toBe(sends));
