import { expect, test } from 'vitest';

import { fieldsToSave, shownPercent } from './accountForm';

const known = { bio: 'Hi', full_name: 'Trần Minh', name: 'Minh', email: null, avatar: '/a.jpg', audience_type: 15000 };

test.each([
  ['what nobody has told', { ...known, gender: null, birthday: null }, { ...known, gender: null }],
  ['an emptied text', { ...known, bio: '', gender: 0, birthday: '' }, { ...known, bio: '', gender: 0 }],
  [
    'a day without the number',
    { gender: 2, birthday: '2001-09-30', phone: '09' },
    { gender: 2, birthday: '2001-09-30' },
  ],
])('%s is saved as it stands', (_, form, saved) =>
  expect(JSON.parse(JSON.stringify(fieldsToSave(form)))).toEqual(saved),
);

test.each([
  [0.4, 0],
  [99.9, 99],
  [100, undefined],
  [Number.NaN, undefined],
])('of %d per cent the learner sees %s', (percent, shown) => expect(shownPercent(percent)).toBe(shown));
