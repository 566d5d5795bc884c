import { useEffect, useRef } from 'react';

import { DefaultTab } from '@/core/model/enums';
import { useChild } from '@/core/store/accessors';
import type { RoadmapRoutes } from '@/shell/router';

import { switchTab } from './switchTab';

/**
 * Where the Courses tab begins: at the course itself for learners whom the service sends there. When it does so while
 * the tab is in use, the course comes forward; a lesson or a page above the tabs stays.
 */
export function useRoadmapStart(): keyof RoadmapRoutes {
  const { default_tab, default_tab_roadmap } = useChild() ?? {};
  const isSentToCourse = [default_tab, default_tab_roadmap].includes(DefaultTab.ROADMAP_DETAIL);
  const known = useRef(default_tab);
  useEffect(() => {
    if (default_tab === known.current) return;
    known.current = default_tab;
    if (isSentToCourse) switchTab('Roadmap', { screen: 'RoadmapDetail' });
  }, [default_tab, isSentToCourse]);
  return isSentToCourse ? 'RoadmapDetail' : 'RoadmapRoot';
}
