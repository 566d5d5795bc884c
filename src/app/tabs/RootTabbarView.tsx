import { useIsInReview } from '@/core/store/accessors';
import { useIsGlobalUser, useIsTrialVietNamUser } from '@/core/store/segments';
import { TrackingProvider } from '@/shell/tracking/TrackingProvider';
import { TrackingProviderVN } from '@/shell/tracking/TrackingProviderVN';

import { MainTabbar } from './MainTabbar';
import { RenderTabBar } from './RenderTabBar';

/** The signed-in root: the learner's segment chooses the tab bar. */
export default function RootTabbarView() {
  const isInReview = useIsInReview();
  const isGlobal = useIsGlobalUser();
  const isNewcomer = useIsTrialVietNamUser();
  return (
    <>
      {!isInReview && (isGlobal || isNewcomer) ? <RenderTabBar /> : <MainTabbar />}
      {!isInReview && isGlobal ? <TrackingProvider /> : <TrackingProviderVN />}
    </>
  );
}
