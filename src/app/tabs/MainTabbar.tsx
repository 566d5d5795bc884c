import { useRef } from 'react';

import { DefaultTab } from '@/core/model/enums';
import { useChild } from '@/core/store/accessors';
import { useTabBarHeight } from '@/shell/tabBar/useTabBarHeight';
import { TrackingProviderVN } from '@/shell/tracking/TrackingProviderVN';

import { ModalTab, type ModalTabRef } from './ModalTab';
import { switchTab } from './switchTab';
import { TabBar } from './TabBar';
import { mainStart, mainTabs } from './tabSets';
import { TO_COURSE, useDefaultTab } from './useDefaultTab';
import { useTabRoot } from './useTabRoot';

const WAYS = {
  ...TO_COURSE,
  [DefaultTab.MAIN]: () => switchTab('Topics'),
  [DefaultTab.ROADMAP_LEVEL]: () => switchTab('Roadmap', { screen: 'RoadmapRoot', pop: true }),
};

/** The tab bar of learners in Vietnam who know their way. */
export function MainTabbar() {
  const defaultTab = useChild()?.default_tab;
  const more = useRef<ModalTabRef>(null);
  useDefaultTab(WAYS);
  useTabRoot({ asksForPermissions: false });
  return (
    <>
      <TabBar tabs={mainTabs} start={mainStart(defaultTab)} more={more} />
      <ModalTab ref={more} bottomInset={useTabBarHeight()} />
      <TrackingProviderVN />
    </>
  );
}
