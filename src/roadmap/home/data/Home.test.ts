import { expect, test, vi } from 'vitest';

import { SourceUIBlock } from '@/core/model/enums';
import type { LevelRoadmap, RoadmapCourse } from '@/core/model/roadmapRecords';
import type { Hashtag, ScheduledTopic, UIBlock } from '@/core/model/topicRecords';
import { later } from '@/core/testing/later';

import { Home } from './Home';

const reply = <T>(data: T) => ({ error_code: 0, data });
const refusal = { error_code: 500, data: [] as never };
const level = (code: number) => ({ level: code }) as LevelRoadmap;
const topic = (id: number) => ({ id }) as ScheduledTopic;
const course = (id: number, type: number) => ({ id, type }) as RoadmapCourse;
const configOf = (user_level: number): UIBlock => ({
  type: 'roadmap_detail',
  road_map_detail_config: { roadmap_id: 3, user_level },
});

function make() {
  const own = vi.fn(async () => reply([configOf(2401)]));
  const service = {
    getLevelRoadmap: vi.fn(async () => reply([level(2001), level(2401)])),
    getListRoadmapOfALevel: vi.fn(async () => reply([course(3, 1), course(8, 2), course(9, 2)])),
    getTopicToday: vi.fn(async () => reply({ same_level: [topic(1)], difference_level: [topic(2)] })),
    getTopicTomorrow: vi.fn(async () => reply([topic(3)])),
    getUiBlock: (source: SourceUIBlock) =>
      source === SourceUIBlock.ROADMAP_DETAIL ? own() : Promise.resolve(reply<UIBlock[]>([{ type: 'hash_tag' }])),
    getHashtag: vi.fn(async () => reply([{ id: 1 } as Hashtag])),
  };
  const tellFailure = vi.fn();
  const home = new Home(service, { syncBookings: async () => undefined, tellFailure });
  return { service, own, tellFailure, home, shown: home.state.get };
}

test('everything comes at once, and the Cambridge course is that of the learner’s level', async () => {
  const { service, home, shown } = make();
  await home.refresh();
  expect(shown()).toEqual({
    levels: [level(2001), level(2401)],
    topicTodays: [topic(1)],
    topicTomorrow: [topic(3)],
    uiBlockDaily: [{ type: 'hash_tag' }],
    roadmapDetailConfig: { roadmap_id: 3, user_level: 2401 },
    cambridge: course(8, 2),
    hasFailed: false,
  });
  expect(home.hashtags.state.get().rows).toHaveLength(1);
  expect(service.getListRoadmapOfALevel).toHaveBeenCalledWith(2401);

  service.getListRoadmapOfALevel.mockResolvedValueOnce(reply([course(3, 1)]));
  await home.refresh();
  expect(shown().cambridge).toBeUndefined();
});

test.each([[[configOf(0)]], [[]]])('without a level there is no Cambridge course to ask for: %j', async (blocks) => {
  const { service, own, home, shown } = make();
  own.mockResolvedValueOnce(reply(blocks));
  await home.refresh();
  expect(service.getListRoadmapOfALevel).not.toHaveBeenCalled();
  expect(shown().hasFailed).toBe(false);
});

test('what is refused leaves everything as it was, and is made up for once the network is back', async () => {
  const { service, own, tellFailure, home, shown } = make();
  await home.refresh();
  const before = shown();
  own.mockResolvedValueOnce(refusal);
  service.getLevelRoadmap.mockResolvedValueOnce(refusal);
  await home.refresh();
  expect(shown()).toEqual({ ...before, hasFailed: true });
  expect(tellFailure).toHaveBeenCalledTimes(1);

  service.getLevelRoadmap.mockResolvedValueOnce(reply([level(2001)]));
  home.makeUp();
  await vi.waitFor(() => expect(shown()).toEqual({ ...before, levels: [level(2001)] }));
  home.makeUp();
  expect(service.getLevelRoadmap).toHaveBeenCalledTimes(3);
});

test('an older answer never replaces a newer one, and counts if the newer question is refused', async () => {
  const { service, home, shown } = make();
  const answers = [1, 2, 3].map(() => later<ReturnType<typeof reply<LevelRoadmap[]>>>());
  answers.forEach(({ promise }) => service.getLevelRoadmap.mockReturnValueOnce(promise));
  const loads = answers.map(() => home.refresh());
  answers[2]?.give(refusal);
  answers[1]?.give(reply([level(2)]));
  await loads[1];
  answers[0]?.give(reply([level(1)]));
  await Promise.all(loads);
  expect(shown().levels).toEqual([level(2)]);
});

test('nobody gets the home of the learner before', async () => {
  const { own, tellFailure, home, shown } = make();
  own.mockResolvedValueOnce(refusal);
  const loaded = home.refresh();
  home.clear();
  await loaded;
  expect(shown()).toEqual({ hasFailed: false });
  expect(home.hashtags.state.get().rows).toEqual([]);
  expect(tellFailure).not.toHaveBeenCalled();
});
