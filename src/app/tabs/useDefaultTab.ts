import { useEffect, useRef } from 'react';

import { DefaultTab } from '@/core/model/enums';
import { useChild } from '@/core/store/accessors';

import { switchTab } from './switchTab';

type Ways = Partial<Record<DefaultTab, () => void>>;

/**
 * For newcomers, too. Their Courses tab may never have been open, so the tab bar brings the course forward, and has the
 * list of all courses begin below it.
 */
export const TO_COURSE: Ways = {
  [DefaultTab.ROADMAP_DETAIL]: () => switchTab('Roadmap', { screen: 'RoadmapDetail', initial: false }),
};

/** Follows the learner's default tab when the service changes it. At first the tab bar opens there by itself. */
export function useDefaultTab(ways: Ways): void {
  const defaultTab = useChild()?.default_tab;
  const known = useRef(defaultTab);
  useEffect(() => {
    if (defaultTab === known.current) return;
    known.current = defaultTab;
    if (defaultTab) ways[defaultTab]?.();
  }, [defaultTab, ways]);
}
