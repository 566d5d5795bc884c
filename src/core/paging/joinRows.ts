import type { Key } from './readPages';

/** The top of a list that was read anew, and behind it what was known to follow its last row. Undefined if nothing was. */
export function joinRows<Row>(top: readonly Row[], known: readonly Row[], keyOf: (row: Row) => Key): Row[] | undefined {
  const last = top.at(-1);
  const end = last ? known.findIndex((row) => keyOf(row) === keyOf(last)) : -1;
  if (end < 0) return undefined;
  const keys = new Set(top.map(keyOf));
  return [...top, ...known.slice(end + 1).filter((row) => !keys.has(keyOf(row)))];
}
