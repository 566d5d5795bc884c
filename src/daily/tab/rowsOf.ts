import type { UIBlock } from '@/core/model/topicRecords';

/** A place in the list. What stands there reads its configuration by itself. */
export interface DailyRow {
  key: string;
  type: string;
}

/** A row for each block. Several blocks can be alike, their keys can't. */
export function rowsOf(blocks: readonly UIBlock[]): DailyRow[] {
  const counts = new Map<string, number>();
  return blocks.map(({ type, data }) => {
    const name = `${type}${data?.id ?? ''}${data?.category ?? 'normaler'}`;
    const count = (counts.get(name) ?? 0) + 1;
    counts.set(name, count);
    return { key: count > 1 ? `${name} ${count}` : name, type };
  });
}
