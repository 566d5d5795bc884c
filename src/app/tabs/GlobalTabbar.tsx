import { TrackingProvider } from '@/shell/tracking/TrackingProvider';

import { RenderTabBar } from './RenderTabBar';
import { useTabRoot } from './useTabRoot';

/** The root of learners from abroad. */
export function GlobalTabbar() {
  useTabRoot({ asksForPermissions: true });
  return (
    <>
      <RenderTabBar />
      <TrackingProvider />
    </>
  );
}
