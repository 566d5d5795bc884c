import { DefaultTab } from '@/core/model/enums';
import { useChild } from '@/core/store/accessors';
import { useIsGlobalUser } from '@/core/store/segments';
import type { RoadmapRoutes } from '@/shell/router';

import { dailyRoutes, profileRoutes, roadmapRoutes } from '../routes/nestedRoutes';
import { RouteStack } from '../routes/RouteStack';
import { RoadmapLoads } from '../routes/screens';

export const DailyTab = () => <RouteStack routes={dailyRoutes} />;

/** Learners whom the service sends to their course find it in front, over the list of all courses. */
function useRoadmapStart(): (keyof RoadmapRoutes)[] {
  const { default_tab, default_tab_roadmap } = useChild() ?? {};
  const isSentToCourse = [default_tab, default_tab_roadmap].includes(DefaultTab.ROADMAP_DETAIL);
  return isSentToCourse ? ['RoadmapRoot', 'RoadmapDetail'] : ['RoadmapRoot'];
}

export const RoadmapTab = () => (
  <>
    <RoadmapLoads />
    <RouteStack routes={roadmapRoutes} start={useRoadmapStart()} />
  </>
);

export const ProfileTab = () => (
  <RouteStack routes={profileRoutes} start={[useIsGlobalUser() ? 'MainGlobal' : 'Main']} />
);
