/*
 * Checks how blocks become rows, without drawing anything. Small builders make topics, groups and
 * blocks with just the fields that matter, and `told` turns each row into a short text, so that a
 * whole page can be compared as a list of words.
 */
import { expect, test } from 'vitest';

import type { UIBlock } from '@/core/model/topicRecords';

import { inOrder } from './groups';
import { type HomeData, type HomeRow, isOutOfLessons, rowsOf } from './rowsOf';

/**
 * The ids count from 0, and topics of different groups share them. Only their number matters here.
 */
const topics = (count: number) => Array.from({ length: count }, (_, id) => ({ id }) as never);
const group = (name: string, order: number, count: number) => ({
  hashtag: { name, order } as never,
  topics: topics(count),
});
/**
 * The numbers after the first are the ids of the suggested packages.
 */
const lessonsLeft = (remaining_session: number, ...packages: number[]): UIBlock => ({
  type: 'current_status_session',
  current_status_session_config: { remaining_session, suggest_packages: packages.map((id) => ({ id }) as never) },
});
const purchase: UIBlock = { type: 'pending_purchase', pending_purchase_config: { purchase_id: 7 } };

/** As "topics 3!": three topics in the row, and the walkthrough ends there. */
function told(row: HomeRow): string {
  switch (row.kind) {
    case 'topics':
      return `topics ${row.topics.length}${row.isTutorial ? '!' : ''}`;
    case 'heading':
    case 'group':
      return `${row.kind} ${row.group.hashtag.name}`;
    case 'noLesson':
      return `noLesson ${row.packages.map(({ id }) => id)}`;
    case 'pending':
      return `pending ${row.purchaseId}`;
    case 'booked':
      return `booked ${row.lesson?.id}`;
    default:
      return row.kind;
  }
}

/**
 * Shared by the cases of the table, which differ in their blocks. With three to a row, the 7
 * topics of "Travel" make rows of 3, 3 and 1. `latest` is there but empty, so its block must leave
 * no row.
 */
const lists: Omit<HomeData, 'blocks'> = {
  lessons: [{ id: 5 }, { id: 6 }] as never,
  trial: [group('Travel', 9, 7), group('Work', 5, 1)],
  recommended: [group('Food', 2, 4), group('Sport', 1, 4)],
  latest: [],
  teachers: [],
  hashtags: [],
  topics: topics(4),
};

// Each case has a name, the blocks and the expected rows. A plain string stands for a block that
// has nothing but its type. "constructor" is among them because every object inherits a property
// of that name, which must not be mistaken for a known type.
test.each<[string, (string | UIBlock)[], string[]]>([
  [
    'somebody new is welcomed',
    ['topic_trial_global'],
    ['welcome', 'heading Travel', 'topics 3!', 'topics 3', 'topics 1', 'heading Work', 'topics 1'],
  ],
  [
    'who has chosen a lesson is not',
    ['registered_topics', 'topic_trial_global'],
    ['booked 5', 'heading Travel', 'topics 3!', 'topics 3', 'topics 1', 'heading Work', 'topics 1'],
  ],
  ['a purchase that waits', [purchase], ['pending 7']],
  ['lessons are left', [lessonsLeft(3, 1)], []],
  ['none is left', [lessonsLeft(0, 1, 2)], ['noLesson 1,2']],
  [
    'in the service’s order, without what the app does not know',
    ['banner_trial_bottom', 'constructor', 'latest_topics', 'specific_hashtags', 'moderator_suggestion', 'hash_tag'],
    ['footer', 'group Food', 'group Sport', 'teachers', 'hashtags', 'topics 3', 'topics 1'],
  ],
])('%s', (_, blocks, cards) => {
  const home = { ...lists, blocks: blocks.map((block) => (typeof block === 'string' ? { type: block } : block)) };
  expect(rowsOf(home, 3).map(told)).toEqual(cards);
});

// Neither `trial` nor `latest` is given, so each of the three blocks shows "coming", and the
// welcome doesn't wait. The two equal blocks must differ in their keys, hence four different ones.
test('what is on its way has a place, and equal blocks have rows of their own', () => {
  const types = ['topic_trial_global', 'latest_topics', 'latest_topics'];
  const rows = rowsOf({ blocks: types.map((type) => ({ type })), lessons: [] }, 1);
  expect(rows.map(told)).toEqual(['welcome', 'coming', 'coming', 'coming']);
  expect(new Set(rows.map(({ key }) => key)).size).toBe(4);
});

// The three cases are no block, one with lessons left, and two that disagree: there the 0 decides.
test('no lesson is left if one of the blocks says so', () => {
  expect([[], [lessonsLeft(2)], [lessonsLeft(2), lessonsLeft(0)]].map(isOutOfLessons)).toEqual([false, false, true]);
});

// "a" and "d" share the number 5 and keep the order they came in. "c" would be second with its 7
// but has no topics.
test('hashtags come by their numbers, highest first, and not without topics', () => {
  const groups = [group('a', 5, 1), group('b', 9, 1), group('c', 7, 0), group('d', 5, 1)];
  expect(inOrder(groups).map(({ hashtag }) => hashtag.name)).toEqual(['b', 'a', 'd']);
});
