import type { LevelRoadmap } from '@/core/model/roadmapRecords';
import { $router } from '@/shell/router';

import { roadmaps } from '../../main/useRoadmapMain';
import { levelState } from './levelState';

/** Leads to the first course of a level, in the Courses tab; to the list of courses where there is none. */
export async function openLevel({ level }: Pick<LevelRoadmap, 'level'>): Promise<void> {
  const { state, onFetchLevelRoadmap, choose } = roadmaps;
  // The tab loads them, and it may never have been open.
  if (state.get().roadmapLevels.length === 0) await onFetchLevelRoadmap();
  const course = state.get().roadmapLevels.find(({ user_level }) => levelState(user_level, level) === 'current');
  if (course) choose(course);
  $router.navigate('Tabbar', { screen: 'Roadmap', params: { screen: course ? 'RoadmapDetail' : 'RoadmapRoot' } });
}
