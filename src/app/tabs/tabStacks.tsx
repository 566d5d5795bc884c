import { useIsGlobalUser } from '@/core/store/segments';

import { dailyRoutes, profileRoutes, roadmapRoutes } from '../routes/nestedRoutes';
import { RouteStack } from '../routes/RouteStack';
import { RoadmapLoads } from '../routes/screens';
import { useRoadmapStart } from './useRoadmapStart';

export const DailyTab = () => <RouteStack routes={dailyRoutes} />;

export const RoadmapTab = () => (
  <>
    <RoadmapLoads />
    <RouteStack routes={roadmapRoutes} start={useRoadmapStart()} />
  </>
);

export const ProfileTab = () => (
  <RouteStack routes={profileRoutes} start={[useIsGlobalUser() ? 'MainGlobal' : 'Main']} />
);
