import { DefaultTab } from '@/core/model/enums';
import { useChild } from '@/core/store/accessors';
import type { RoadmapRoutes } from '@/shell/router';

/** Learners whom the service sends to their course find it in front, over the list of all courses. */
export function useRoadmapStart(): (keyof RoadmapRoutes)[] {
  const { default_tab, default_tab_roadmap } = useChild() ?? {};
  const isSentToCourse = [default_tab, default_tab_roadmap].includes(DefaultTab.ROADMAP_DETAIL);
  return isSentToCourse ? ['RoadmapRoot', 'RoadmapDetail'] : ['RoadmapRoot'];
}
