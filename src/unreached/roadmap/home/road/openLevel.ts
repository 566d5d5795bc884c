import { Latest } from '@/core/Latest';
import type { LevelRoadmap } from '@/core/model/roadmapRecords';
import { roadmaps } from '@/roadmap/main/useRoadmapMain';
import { $router } from '@/shell/router';

import { levelState } from './levelState';

const latest = new Latest();

/** Leads to the first course of a level, in the Courses tab; to the list of courses where there is none. */
export async function openLevel({ level }: Pick<LevelRoadmap, 'level'>): Promise<void> {
  const { state, onFetchLevelRoadmap, choose } = roadmaps;
  const isLatest = latest.ask();
  const page = $router.current()?.key;
  // The tab loads them, and it may never have been open.
  if (state.get().roadmapLevels.length === 0) await onFetchLevelRoadmap();
  // Meanwhile the learner may have pressed another one, or gone elsewhere.
  if (!isLatest() || $router.current()?.key !== page) return;
  const course = state.get().roadmapLevels.find(({ user_level }) => levelState(user_level, level) === 'current');
  if (course) choose(course);
  const screen = course ? 'RoadmapDetail' : 'RoadmapRoot';
  $router.navigate('Tabbar', { screen: 'Roadmap', params: { screen, initial: false, pop: true } });
}
