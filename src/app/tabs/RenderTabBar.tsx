import { useEffect, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TutorialFlow } from '@/core/model/enums';
import { useUserInfo } from '@/core/store/accessors';
import { $router } from '@/shell/router';

import { ModalTab, type ModalTabRef, type MoreRow } from './ModalTab';
import { TabBar } from './TabBar';
import { TAB_BAR_HEIGHT } from './tabOptions';
import { mainTabs, tabsOfFlow } from './tabSets';

const NEWCOMER_ROWS: MoreRow[] = ['profile', 'chat', 'groupTalk', 'vocab'];

/** The tab bar of learners from abroad and of newcomers: its tabs follow the learner's path. */
export function RenderTabBar() {
  const flow = useUserInfo()?.tutorial_flow;
  const { bottom } = useSafeAreaInsets();
  const more = useRef<ModalTabRef>(null);
  const tabs = (flow && tabsOfFlow[flow]) ?? mainTabs;
  const isChoosingPlan = flow === TutorialFlow.TRIAL_GLOBAL;

  useEffect(() => {
    if (isChoosingPlan) $router.jumpToAny('Pricing');
  }, [isChoosingPlan]);

  return (
    <>
      <TabBar tabs={tabs} start={isChoosingPlan ? 'Pricing' : (tabs[0]?.name ?? '')} more={more} />
      <ModalTab
        ref={more}
        bottomInset={TAB_BAR_HEIGHT + bottom}
        tabBarsMore={flow === TutorialFlow.GETTING_STARTED_VN ? NEWCOMER_ROWS : undefined}
      />
    </>
  );
}
