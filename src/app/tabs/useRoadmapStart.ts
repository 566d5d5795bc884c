import { DefaultTab } from '@/core/model/enums';
import { useChild } from '@/core/store/accessors';
import type { RoadmapRoutes } from '@/shell/router';

/** Where the Courses tab begins: at the course itself for learners whom the service sends there. */
export function useRoadmapStart(): keyof RoadmapRoutes {
  const { default_tab, default_tab_roadmap } = useChild() ?? {};
  const isSentToCourse = [default_tab, default_tab_roadmap].includes(DefaultTab.ROADMAP_DETAIL);
  return isSentToCourse ? 'RoadmapDetail' : 'RoadmapRoot';
}
