import { TrackingProviderVN } from '@/shell/tracking/TrackingProviderVN';

import { RenderTabBar } from './RenderTabBar';
import { useTabRoot } from './useTabRoot';

/** The root of learners in Vietnam who are getting started. */
export function FlowTrialVietNamView() {
  useTabRoot({ asksForPermissions: true });
  return (
    <>
      <RenderTabBar />
      <TrackingProviderVN />
    </>
  );
}
