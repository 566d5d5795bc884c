import { expect, test } from 'vitest';

import { ratingOf } from './rating';

const STARS = { id: 7, type: 1, title: 'How was it?' } as const;
const WORDS = { id: 8, type: 2, title: 'What else?' } as const;

test.each([
  ['stars and words', [WORDS, STARS], 4, 'Fun', { criterion_id: 7, star: 4, type: 1, text: 'Fun', title: STARS.title }],
  ['nothing', [STARS, WORDS], 0, '', { criterion_id: 8, star: 0, type: 2, text: WORDS.title, title: WORDS.title }],
  ['stars that nobody asks for', [WORDS], 3, '', undefined],
])('%s', (_, criteria, star, comment, rating) => expect(ratingOf(criteria, star, comment)).toEqual(rating));
