import { useEffect, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useChild } from '@/core/store/accessors';
import { DefaultTab } from '@/core/model/enums';
import { $router } from '@/shell/router';
import { TrackingProviderVN } from '@/shell/tracking/TrackingProviderVN';

import { ModalTab, type ModalTabRef } from './ModalTab';
import { TabBar } from './TabBar';
import { TAB_BAR_HEIGHT } from './tabOptions';
import { mainStart, mainTabs } from './tabSets';
import { useTabRoot } from './useTabRoot';

/** Follows the learner's default tab, whenever the service changes it. */
function useDefaultTab(defaultTab: DefaultTab | undefined): void {
  const known = useRef(defaultTab);
  useEffect(() => {
    // The bar has opened there already.
    if (defaultTab === known.current) return;
    known.current = defaultTab;
    // A lesson is not left for a tab.
    if ($router.canExitApp()) return;
    if (defaultTab === DefaultTab.MAIN) $router.navigate('Tabbar', { screen: 'Topics' });
    if (defaultTab === DefaultTab.ROADMAP_LEVEL || defaultTab === DefaultTab.ROADMAP_DETAIL) {
      $router.navigate('Tabbar', { screen: 'Roadmap', params: { screen: 'RoadmapRoot' } });
    }
  }, [defaultTab]);
}

/** The tab bar of learners in Vietnam who know their way. */
export function MainTabbar() {
  const defaultTab = useChild()?.default_tab;
  const { bottom } = useSafeAreaInsets();
  const more = useRef<ModalTabRef>(null);
  useDefaultTab(defaultTab);
  useTabRoot({ asksForPermissions: false });
  return (
    <>
      <TabBar tabs={mainTabs} start={mainStart(defaultTab)} more={more} />
      <ModalTab ref={more} bottomInset={TAB_BAR_HEIGHT + bottom} />
      <TrackingProviderVN />
    </>
  );
}
