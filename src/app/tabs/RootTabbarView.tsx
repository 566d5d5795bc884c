import { useEffect, useState } from 'react';

import { useIsInReview } from '@/core/store/accessors';
import { useIsShowGlobalTabbar, useIsTrialVietNamUser } from '@/core/store/segments';
import '@/ui/list/rowsWhileBusy';

import { FlowTrialVietNamView } from './FlowTrialVietNamView';
import { GlobalTabbar } from './GlobalTabbar';
import { MainTabbar } from './MainTabbar';

const ROOTS = { main: MainTabbar, global: GlobalTabbar, newcomer: FlowTrialVietNamView };

/** The learner's segment chooses the root. */
function useRootOfLearner(): keyof typeof ROOTS {
  const isInReview = useIsInReview();
  const isGlobal = useIsShowGlobalTabbar();
  const isNewcomer = useIsTrialVietNamUser();
  if (isInReview) return 'main';
  if (isGlobal) return 'global';
  return isNewcomer ? 'newcomer' : 'main';
}

/**
 * The signed-in root. Between two of them there is a moment without any: tabs that came at once would take over the
 * learner's place in the old ones, where the new path has a start of its own.
 */
export default function RootTabbarView() {
  const root = useRootOfLearner();
  const [shown, setShown] = useState(root);
  useEffect(() => setShown(root), [root]);
  const Root = ROOTS[root];
  return shown === root ? <Root /> : null;
}
