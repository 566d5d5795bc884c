import { expect, test } from 'vitest';

import { DailyProgressType, levelName, progressOf } from './progressRules';

const { CAN_NOT_UP_LEVEL, CAN_UP_LEVEL, FORCE_UP_LEVEL, HIDE_FOR_HIGHEST_LEVEL, FOR_HIGHEST_LEVEL } = DailyProgressType;
const config = { current: 3, max: 10, text_alert: '', next_big_level: 0 };

test.each([
  // type, the service offers the test -> next level, note, "Test Now"
  [CAN_NOT_UP_LEVEL, true, [true, false, false]],
  [CAN_UP_LEVEL, true, [true, true, true]],
  [CAN_UP_LEVEL, false, [true, true, false]],
  [FORCE_UP_LEVEL, false, [true, true, true]],
  [HIDE_FOR_HIGHEST_LEVEL, true, [false, false, false]],
  [FOR_HIGHEST_LEVEL, true, [false, true, true]],
  [0, true, [true, false, false]],
])('progress of the kind %d, with a test on offer: %s', (progress_type, hasTest, expected) => {
  const { hasNextLevel, hasNote, canTest } = progressOf({ ...config, progress_type }, hasTest);
  expect([hasNextLevel, hasNote, canTest]).toEqual(expected);
});

test.each([
  [{ current: 3, max: 10 }, '3/10', 30],
  [{ current: 12, max: 10 }, '12/10', 100],
  [{ current: 0, max: 0 }, '0/1', 0],
  [undefined, '0/1', 0],
])('%o shows as %s on a bar that is %d % full', (counts, label, percent) => {
  const progress = progressOf(counts && { ...config, ...counts, progress_type: 0 }, false);
  expect([`${progress.current}/${progress.max}`, progress.percent]).toEqual([label, percent]);
});

test.each([
  [' Starter 2 ', 'Starter '],
  ['Level 12', 'Level 1'],
  ['Advanced', 'Advanced'],
])('the level "%s" is called "%s"', (name, shown) =>
  expect(levelName({ id: 1, name, topic_name: '', topic_level: 1 })).toBe(shown),
);
