import { expect, it } from 'vitest';

import { type Measured, moveFrames } from './moveFrames';

/** Below a header of 50, with rows of 100, 200, 300 …; "z" was never drawn. */
function measured(): Measured {
  const frames: Measured['_frames'] = {};
  let offset = 50;
  for (const [index, key] of ['a', 'b', 'c', 'd'].entries()) {
    const length = (index + 1) * 100;
    frames[key] = { index, offset, length, inLayout: true };
    offset += length;
  }
  return { _frames: frames, _averageCellLength: 250, _highestMeasuredFrameIndex: 3 };
}

it.each([
  ['a new row on top', 'nabcdz', { n: 50, a: 300, b: 400, c: 600, d: 900 }],
  ['a row that has gone', 'acdz', { a: 50, c: 150, d: 450 }],
  ['a new row far down, and one that has gone', 'bcnd', { b: 50, c: 250, n: 550, d: 800 }],
  ['another page', 'abcdzy', { a: 50, b: 150, c: 350, d: 650 }],
  ['nothing left', '', {}],
])('rows keep their heights, and their places follow: %s', (_, now, places) => {
  const list = measured();
  moveFrames(list, [...'abcdz'], [...now]);
  const rows = [...now].filter((key) => key in list._frames);
  expect(Object.fromEntries(rows.map((key) => [key, list._frames[key]?.offset]))).toEqual(places);
  expect(rows.map((key) => list._frames[key]?.index)).toEqual(rows.map((_row, index) => index));
  expect(list._highestMeasuredFrameIndex).toBe(Math.max(rows.length - 1, 0));
  expect(list._frames['d']?.length).toBe(400);
});
