/** What the browsers' list has noted of a row. */
interface Frame {
  index: number;
  offset: number;
  length: number;
  inLayout: boolean;
}

/** Its notes, which it keeps to itself. */
export interface Measured {
  _frames: Record<string, Frame>;
  _averageCellLength: number;
  _highestMeasuredFrameIndex: number;
}

/**
 * Called before rows come or go, with all their keys. The list forgets the height of a row that gets another index, and
 * for rows out of sight it then leaves as much room as it guesses: what the learner looks at would jump.
 */
export function moveFrames(list: Measured, before: readonly string[], after: readonly string[]): void {
  const { _frames: frames, _averageCellLength: average } = list;
  const lengthOf = (key: string) => frames[key]?.length ?? average;
  const places = new Map<string, number>();
  let place = 0;
  for (const key of before) {
    places.set(key, place);
    place += lengthOf(key);
  }
  let end = frames[before[0] ?? '']?.offset ?? 0;
  // Further down the list itself guesses.
  const last = after.findLastIndex((key) => key in frames);
  place = 0;
  after.slice(0, last + 1).forEach((key, index) => {
    const frame = frames[key];
    const length = lengthOf(key);
    const old = places.get(key);
    const offset = frame && old !== undefined ? frame.offset + place - old : end;
    frames[key] = { inLayout: frame?.inLayout ?? false, index, offset, length };
    place += length;
    end = offset + length;
  });
  list._highestMeasuredFrameIndex = Math.max(last, 0);
}
