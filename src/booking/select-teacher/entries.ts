import { inRows } from '@/core/inRows';
import type { ModeratorSummary } from '@/core/model/moderatorRecords';

import { isFree } from './cardButtons';

export interface TeacherLists {
  favoriteMods: readonly ModeratorSummary[];
  other: readonly ModeratorSummary[];
}

type Section = 'favorite' | 'other';

export type Entry =
  | { type: 'header'; section: Section; isEmpty: boolean }
  | { type: 'item'; section: Section; mods: readonly ModeratorSummary[] };

const rowsOf = (section: Section, mods: readonly ModeratorSummary[], columns: number): Entry[] =>
  inRows(mods, columns).map((row) => ({ type: 'item', section, mods: row }));

/** Favourites first, where there are any. The others always have their header: the filter stands there. */
export const entriesOf = ({ favoriteMods, other }: TeacherLists, columns: number): Entry[] => [
  ...(favoriteMods.length > 0 ? [{ type: 'header', section: 'favorite', isEmpty: false } as const] : []),
  ...rowsOf('favorite', favoriteMods, columns),
  { type: 'header', section: 'other', isEmpty: other.length === 0 },
  ...rowsOf('other', other, columns),
];

export const keyOf = (entry: Entry, index: number): string =>
  entry.type === 'header' ? entry.section : [...entry.mods.map(({ id }) => id), index].join();

interface TooltipPlace {
  /** Whose card explains the button that starts a lesson at once. */
  teacherId?: number;
  /** The row that the list goes to for it, when it stands below the favourites. */
  scrollTo?: number;
}

export function tooltipPlace({ favoriteMods, other }: TeacherLists, entries: readonly Entry[]): TooltipPlace {
  const favourite = favoriteMods.find(isFree);
  if (favourite) return { teacherId: favourite.id };
  const teacher = other.find(isFree);
  if (!teacher || favoriteMods.length === 0) return { teacherId: teacher?.id };
  const scrollTo = entries.findIndex((entry) => entry.type === 'item' && entry.mods.includes(teacher));
  return { teacherId: teacher.id, scrollTo };
}
