import type { Sticker, StickerPackage } from '@/core/model/records';

export interface StickerRow {
  key: string;
  /** The place of its package among all, those without stickers included. */
  section: number;
  /** Of the package. */
  name: string;
  /** How many stickers of the package stand in the rows above. */
  first: number;
  stickers: readonly Sticker[];
}

/** Every package begins a row of its own; one without stickers has none. */
export const stickerRows = (packages: readonly StickerPackage[], columns: number): StickerRow[] =>
  packages.flatMap(({ name, emotions }, section) =>
    Array.from({ length: Math.ceil(emotions.length / columns) }, (_, row) => {
      const first = row * columns;
      return { key: `${section}-${row}`, section, name, first, stickers: emotions.slice(first, first + columns) };
    }),
  );

/** The package of the first row of which at least half is in view, when so much has been scrolled past. */
export function sectionAt(
  rows: readonly StickerRow[],
  past: number,
  heightOf: (row: StickerRow) => number,
): number | undefined {
  let end = 0;
  for (const row of rows) {
    const height = heightOf(row);
    end += height;
    if (end - height / 2 >= past) return row.section;
  }
  return rows.at(-1)?.section;
}
