import { expect, test, vi } from 'vitest';

import type { RegisteredTopic } from '@/core/model/topicRecords';

import { TopicSchedule } from './TopicSchedule';

const reply = (...ids: number[]) => ({ error_code: 0, data: ids.map((id) => ({ id })) as RegisteredTopic[] });

function makeSchedule() {
  const list = vi.fn(async () => reply(1));
  const schedule = new TopicSchedule({ list });
  return { list, schedule, ids: () => schedule.items.get().map(({ id }) => id) };
}

test('reasons that come together send one request, and a failure keeps what is shown', async () => {
  const { list, schedule, ids } = makeSchedule();
  await Promise.all([schedule.sync(), schedule.sync()]);
  expect(list).toHaveBeenCalledTimes(1);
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
  const theirs = schedule.sync();
  schedule.clear();
  list.mockResolvedValueOnce(reply(7));
  const own = schedule.sync();
  await theirs;
  await own;
  expect(ids()).toEqual([7]);
});
