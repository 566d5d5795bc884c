import { expect, test, vi } from 'vitest';

import type { RegisteredTopic } from '@/core/model/topicRecords';
import { session } from '@/core/session/session';
import { later } from '@/core/testing/later';

import { TopicSchedule } from './TopicSchedule';

const reply = (...ids: number[]) => ({ error_code: 0, data: ids.map((id) => ({ id })) as RegisteredTopic[] });

function makeSchedule() {
  const list = vi.fn(async () => reply(1));
  const schedule = new TopicSchedule({ list });
  return { list, schedule, ids: () => schedule.items.get().map(({ id }) => id) };
}

test('a lesson cancelled while the list is on its way does not come back with it', async () => {
  const { list, schedule, ids } = makeSchedule();
  const early = later<ReturnType<typeof reply>>();
  list.mockReturnValueOnce(early.promise).mockResolvedValueOnce(reply(2));
  const synced = schedule.sync();
  await schedule.sync();
  early.give(reply(1, 2));
  await synced;
  expect(ids()).toEqual([2]);
});

test('a failure keeps what is shown', async () => {
  const { list, schedule, ids } = makeSchedule();
  await schedule.sync();
  expect(ids()).toEqual([1]);

  list.mockRejectedValueOnce(new Error('No network'));
  await schedule.sync();
  list.mockResolvedValueOnce({ ...reply(), error_code: 500 });
  await schedule.sync();
  expect(ids()).toEqual([1]);
  list.mockResolvedValueOnce(reply(2, 3));
  await schedule.sync();
  expect(ids()).toEqual([2, 3]);
});

test('nobody gets the lessons of the learner before', async () => {
  const { list, schedule, ids } = makeSchedule();
  const early = later<ReturnType<typeof reply>>();
  list.mockReturnValueOnce(early.promise).mockResolvedValueOnce(reply(7));
  const theirs = schedule.sync();
  session.onEnd(schedule.clear);
  session.end();
  early.give(reply(1));
  await theirs;
  expect([ids(), schedule.isAnswered.get()]).toEqual([[], false]);
  await schedule.sync();
  expect([ids(), schedule.isAnswered.get()]).toEqual([[7], true]);
});
