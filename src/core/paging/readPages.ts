import { type Envelope, expectSuccess } from '../http';

export type Key = string | number;

/** Asks for a page: the first, or the one that follows what the page before it gave as `next`. */
export type Ask<Row> = (next?: string) => Promise<Envelope<Row[]>>;

interface Reading<Row> {
  ask: Ask<Row>;
  keyOf: (row: Row) => Key;
  from?: string;
  /** The rows before the first of these pages. */
  known: readonly Row[];
  count: () => number;
  /** Nobody waits any more for what is no longer wanted. */
  isWanted: () => boolean;
}

/** After so many pages without a new row the service is going round in circles. */
const MOST_IDLE_PAGES = 5;

/** Reads on until so many pages have brought something new, or to the end. No row comes twice. */
export async function readPages<Row>({ ask, keyOf, from, known, count, isWanted }: Reading<Row>) {
  const rows = new Map(known.map((row) => [keyOf(row), row]));
  let next = from;
  let pages = 0;
  let idle = 0;
  do {
    const { data, meta } = expectSuccess(await ask(next));
    if (!isWanted()) return undefined;
    const before = rows.size;
    for (const row of data ?? []) if (!rows.has(keyOf(row))) rows.set(keyOf(row), row);
    const hasNews = rows.size > before;
    if (hasNews) pages++;
    idle = hasNews ? 0 : idle + 1;
    next = idle < MOST_IDLE_PAGES ? meta?.next : undefined;
  } while (next && pages < count());
  return { rows: [...rows.values()], next, pages };
}
