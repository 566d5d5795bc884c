import { ActionSheetCustomProvider } from '@/ui/actionSheet';
import { AlertHost } from '@/ui/notices/AlertHost';
import { LoadingGlobal } from '@/ui/notices/LoadingGlobal';
import { NoticeHost } from '@/ui/notices/NoticeHost';
import { ToastHost } from '@/ui/notices/ToastHost';
import { PortalHost } from '@/ui/overlay';
import { useFontsLoaded } from '@/ui/theme';
import { crashReports } from '@/platform/crashReports';
import { splash } from '@/platform/splash';
import { ConnectivityBanner } from '@/shell/connectivity';
import { useAppOrientationHost } from '@/shell/orientation';
import { navigationRef } from '@/shell/router';
import { useTimer1sHost } from '@/shell/timer/timer1s';
import { AppUpdatesProvider } from '@/shell/updates';
import { AppVersionProvider } from '@/shell/version';

import { AppNavigator } from './navigator/AppNavigator';
import { useStart } from './useStart';
import { openWorkbench } from './workbench/openWorkbench';

const SPLASH_DELAY = 500;

function onReady(): void {
  crashReports.followNavigation(navigationRef);
  openWorkbench();
  setTimeout(splash.hide, SPLASH_DELAY);
}

/** The app: its first requests, then the services around the navigator, and what is drawn above them. */
export function App() {
  const isDrawable = useFontsLoaded();
  const { isReady, isConfigured } = useStart();
  useTimer1sHost();
  useAppOrientationHost();
  if (!isDrawable || !isReady) return null;
  return (
    <>
      <AppVersionProvider>
        <AppUpdatesProvider>
          <ActionSheetCustomProvider>
            <AppNavigator onReady={onReady} />
            <PortalHost />
          </ActionSheetCustomProvider>
        </AppUpdatesProvider>
      </AppVersionProvider>
      <AlertHost />
      <NoticeHost />
      <ToastHost />
      <LoadingGlobal />
      {isConfigured && <ConnectivityBanner />}
    </>
  );
}
