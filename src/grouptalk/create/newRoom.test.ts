import { expect, test } from 'vitest';

import type { Level } from '@/core/model/records';

import { faultOf, levelOf, levelsToOffer, requestOf, type RoomForm } from './newRoom';

const form: RoomForm = { title: 'Tea', allowsRaise: true, isPrivate: false, password: '', startAt: undefined };

test.each([
  [{}, undefined],
  [{ title: ' ' }, undefined],
  [{ title: '' }, 'title'],
  [{ isPrivate: true }, 'password'],
  [{ isPrivate: true, password: ' ' }, undefined],
  [{ isPrivate: true, title: '' }, 'title'],
] as const)('a form with %o lacks %s', (fields, fault) => expect(faultOf({ ...form, ...fields })).toBe(fault));

const OPEN = { topic_title: 'Tea', allow_raise: true, type: 1, recommend_level: -1 };

test.each([
  ['open to all, also after a password was typed', { password: 'x' }, undefined, OPEN],
  ['private', { isPrivate: true, password: ' x ' }, undefined, { ...OPEN, type: 2, password: ' x ' }],
  ['planned, by the minute', { startAt: 1_800_000_642_000 }, undefined, { ...OPEN, schedule_at: 1_800_000_600 }],
  ['about a topic', { title: ' Tea' }, 7, { ...OPEN, topic_title: ' Tea', topic_id: 7 }],
])('what is sent for a room that is %s', (_, fields, topicId, body) =>
  expect(requestOf({ ...form, ...fields }, -1, topicId)).toStrictEqual(body),
);

const level = (id: number): Level => ({ ...({} as Level), id });

test('levels are offered from the lowest up, each once, and the lowest is chosen', () => {
  const offered = levelsToOffer(['2301', '2201', '2301', ' 2401', '', '9'], { 2201: level(2201), 2301: level(2301) });
  expect(offered.map(({ id }) => id)).toEqual([2201, 2301]);
  expect(levelOf(offered)).toBe(2201);
  expect(levelOf(offered, 2301)).toBe(2301);
  expect(levelOf(offered, 2401)).toBe(2201);
  expect(levelOf(levelsToOffer([''], {}))).toBe(-1);
});
