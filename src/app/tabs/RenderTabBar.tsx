import { useEffect, useRef } from 'react';

import { TutorialFlow } from '@/core/model/enums';
import { useUserInfo } from '@/core/store/accessors';
import { useTabBarHeight } from '@/shell/tabBar/useTabBarHeight';

import { ModalTab, type ModalTabRef, type MoreRow } from './ModalTab';
import { switchTab } from './switchTab';
import { TabBar } from './TabBar';
import { tabsOf } from './tabSets';
import { TO_COURSE, useDefaultTab } from './useDefaultTab';

const NEWCOMER_ROWS: MoreRow[] = ['profile', 'chat', 'groupTalk', 'vocab'];

/** The tab bar of learners from abroad and of newcomers: its tabs follow the learner's path. */
export function RenderTabBar() {
  const flow = useUserInfo()?.tutorial_flow;
  const more = useRef<ModalTabRef>(null);
  const tabs = tabsOf(flow);
  const isChoosingPlan = flow === TutorialFlow.TRIAL_GLOBAL;

  useDefaultTab(TO_COURSE);
  const wasChoosingPlan = useRef(isChoosingPlan);
  useEffect(() => {
    // The bar may have opened there already, and an address or a link led on.
    if (isChoosingPlan && !wasChoosingPlan.current) switchTab('Pricing');
    wasChoosingPlan.current = isChoosingPlan;
  }, [isChoosingPlan]);

  return (
    <>
      <TabBar tabs={tabs} start={isChoosingPlan ? 'Pricing' : tabs[0]?.name} more={more} />
      <ModalTab
        ref={more}
        bottomInset={useTabBarHeight()}
        tabBarsMore={flow === TutorialFlow.GETTING_STARTED_VN ? NEWCOMER_ROWS : undefined}
      />
    </>
  );
}
