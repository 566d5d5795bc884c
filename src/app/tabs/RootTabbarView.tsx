import { useIsInReview } from '@/core/store/accessors';
import { useIsShowGlobalTabbar, useIsTrialVietNamUser } from '@/core/store/segments';

import { FlowTrialVietNamView } from './FlowTrialVietNamView';
import { GlobalTabbar } from './GlobalTabbar';
import { MainTabbar } from './MainTabbar';

/** The signed-in root: the learner's segment chooses it. */
export default function RootTabbarView() {
  const isInReview = useIsInReview();
  const isGlobal = useIsShowGlobalTabbar();
  const isNewcomer = useIsTrialVietNamUser();
  if (isInReview) return <MainTabbar />;
  if (isGlobal) return <GlobalTabbar />;
  return isNewcomer ? <FlowTrialVietNamView /> : <MainTabbar />;
}
