import { useRef } from 'react';

import { type Measured, moveFrames } from './moveFrames';

/** The browsers' list keeps what it has measured to itself: after an update it may do so under other names. */
const notesOf = (list: object | null): Measured | undefined => {
  const { _listRef: notes } = (list ?? {}) as { _listRef?: Partial<Measured> };
  return notes?._frames && (notes as Measured);
};

/** Rows keep the heights that were measured, also when others come or go above them. */
export function useKeptHeights(list: object | null, data: unknown, keysOf: () => string[]): void {
  const last = useRef<{ data?: unknown; keys: readonly string[] }>({ keys: [] });
  if (last.current.data === data) return;
  const keys = keysOf();
  const notes = notesOf(list);
  // Before the list draws them: it would forget the heights.
  if (notes) moveFrames(notes, last.current.keys, keys);
  last.current = { data, keys };
}
