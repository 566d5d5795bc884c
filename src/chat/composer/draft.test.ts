import { expect, test } from 'vitest';

import { draftOf } from './draft';

const one = { id: 1, url: '/1.jpg' };
const two = { id: 2, url: '/2.jpg' };

test.each([
  ['white space alone is nothing', ' \n ', [], undefined],
  ['a text goes without what surrounds it', ' hi \n', [], { text: 'hi' }],
  ['one picture stands alone', '', [one], { text: '', payload: { id: 1, image_url: '/1.jpg' } }],
  ['several stand in a list', 'look', [two, one], { text: 'look', payload: { attachments: [two, one] } }],
])('%s', (_what, text, pictures, draft) => expect(draftOf(text, pictures)).toEqual(draft));
