import { useEffect, useRef } from 'react';

import { useChild } from '@/core/store/accessors';
import { DefaultTab } from '@/core/model/enums';
import { useTabBarHeight } from '@/shell/tabBar/useTabBarHeight';
import { TrackingProviderVN } from '@/shell/tracking/TrackingProviderVN';

import { ModalTab, type ModalTabRef } from './ModalTab';
import { switchTab } from './switchTab';
import { TabBar } from './TabBar';
import { mainStart, mainTabs } from './tabSets';
import { useTabRoot } from './useTabRoot';

/** Follows the learner's default tab, whenever the service changes it. */
function useDefaultTab(defaultTab: DefaultTab | undefined): void {
  const known = useRef(defaultTab);
  useEffect(() => {
    // The bar has opened there already.
    if (defaultTab === known.current) return;
    known.current = defaultTab;
    if (defaultTab === DefaultTab.MAIN) switchTab('Topics');
    if (defaultTab === DefaultTab.ROADMAP_LEVEL) switchTab('Roadmap', { screen: 'RoadmapRoot' });
    // The tab may never have been open: then it isn't there to bring its course forward.
    if (defaultTab === DefaultTab.ROADMAP_DETAIL) switchTab('Roadmap', { screen: 'RoadmapDetail' });
  }, [defaultTab]);
}

/** The tab bar of learners in Vietnam who know their way. */
export function MainTabbar() {
  const defaultTab = useChild()?.default_tab;
  const more = useRef<ModalTabRef>(null);
  useDefaultTab(defaultTab);
  useTabRoot({ asksForPermissions: false });
  return (
    <>
      <TabBar tabs={mainTabs} start={mainStart(defaultTab)} more={more} />
      <ModalTab ref={more} bottomInset={useTabBarHeight()} />
      <TrackingProviderVN />
    </>
  );
}
