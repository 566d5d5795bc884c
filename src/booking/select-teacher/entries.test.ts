import { expect, test } from 'vitest';

import type { ModeratorSummary } from '@/core/model/moderatorRecords';

import { entriesOf, type Entry, tooltipPlace } from './entries';

/** Ids of teachers: the even ones are free. */
const teachers = (...ids: number[]) => ids.map((id) => ({ id, status: id % 2 === 0 ? 1 : 2 })) as ModeratorSummary[];

const nameOf = (entry: Entry) =>
  entry.type === 'item' ? entry.mods.map(({ id }) => id) : entry.section.toUpperCase() + (entry.isEmpty ? '!' : '');

/** "FAVORITE 1,2 OTHER!" are two favourites in a row and nobody else. */
const drawn = (favourites: number[], others: number[], columns: number) =>
  entriesOf({ favoriteMods: teachers(...favourites), other: teachers(...others) }, columns)
    .map(nameOf)
    .join(' ');

test.each([
  ['nobody', [], [], 1, 'OTHER!'],
  ['only favourites', [1, 2], [], 1, 'FAVORITE 1 2 OTHER!'],
  ['only others', [], [3, 4], 1, 'OTHER 3 4'],
  ['both on a tablet', [1, 2, 3, 4], [5, 6, 7], 3, 'FAVORITE 1,2,3 4 OTHER 5,6,7'],
])('the list of %s', (_, favourites, others, columns, expected) =>
  expect(drawn(favourites, others, columns)).toBe(expected),
);

test.each([
  ['nobody is free', [1], [3], 1, undefined, undefined],
  ['a favourite is free, in view at the top', [1, 2], [4], 1, 2, undefined],
  ['another one is free below the favourites', [1, 3], [5, 6], 1, 6, 5],
  ['the same on a tablet', [1, 3], [5, 6], 3, 6, 3],
  ['there are no favourites', [], [5, 6], 1, 6, undefined],
])('"Start Now" is explained where %s', (_, favourites, others, columns, teacherId, scrollTo) => {
  const lists = { favoriteMods: teachers(...favourites), other: teachers(...others) };
  expect(tooltipPlace(lists, entriesOf(lists, columns))).toEqual({ teacherId, scrollTo });
});
