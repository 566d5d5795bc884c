import { useEffect } from 'react';

import { Config } from '@/core/config';
import { backKey } from '@/platform/backKey';
import { $router, getActiveRouteName, navigationRef } from '@/shell/router';
import { pageSteps } from '@/ui/overlay/backSteps';

const canExit = (route: string): boolean => Config.exitRoutes.includes(route);

/** Returns whether the press was taken. Dialogs are asked before, then the steps of the page in front. */
function goBack(): boolean {
  if (pageSteps.press()) return true;
  if (!navigationRef.isReady()) return false;
  if (canExit(getActiveRouteName(navigationRef.getRootState() ?? { routes: [] })) || $router.canExitApp()) {
    backKey.exitApp();
    return true;
  }
  if (!navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

/** The back key of the whole app: during a lesson it leaves the app, not the room. */
export const useBackButtonHandler = (): void => useEffect(() => backKey.listen(goBack), []);
