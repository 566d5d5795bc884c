import { isFirstRun } from '@/core/firstRun';
import { useStateOf } from '@/core/State';
import { crashReports } from '@/platform/crashReports';
import { device } from '@/platform/device';
import { splash } from '@/platform/splash';
import { saveFirstOpenTime } from '@/platform/storage';
import { ConnectivityFrame } from '@/shell/connectivity';
import { useAppOrientationHost } from '@/shell/orientation';
import { navigationRef } from '@/shell/router';
import { useTimer1sHost } from '@/shell/timer/timer1s';
import { TrackingService } from '@/shell/tracking';
import { AppUpdatesProvider } from '@/shell/updates';
import { AppVersionProvider } from '@/shell/version';
import { ActionSheetCustomProvider } from '@/ui/actionSheet';
import { AlertHost } from '@/ui/notices/AlertHost';
import { LoadingGlobal } from '@/ui/notices/LoadingGlobal';
import { NoticeHost } from '@/ui/notices/NoticeHost';
import { ToastHost } from '@/ui/notices/ToastHost';
import { useFontsLoaded } from '@/ui/theme';

import { isConfigured, isReady, sendLaterRequests } from './firstRequests';
import { AppNavigator } from './navigator/AppNavigator';
import { SecondTapShield } from './navigator/SecondTapShield';
import { useAppState } from './useAppState';
import { workbench } from './workbench';

const SPLASH_STAYS_FOR_MS = 500;

/** Once for each device. */
function noteFirstOpen(): void {
  if (!isFirstRun) return;
  const now = Date.now();
  void TrackingService.log({ event_name: 'first_open', event_time: now });
  saveFirstOpenTime(now);
}

function onReady(): void {
  crashReports.followNavigation(navigationRef);
  void workbench?.followAddress();
  sendLaterRequests();
  noteFirstOpen();
  setTimeout(splash.hide, SPLASH_STAYS_FOR_MS);
  if (device.platform !== 'web') void import('./preparePhone').then(({ preparePhone }) => preparePhone());
}

const onPageChange = (listener: () => void) => navigationRef.addListener('state', listener);

/** The app: its first requests, then the services around the navigator, and what is drawn above them. */
export function App() {
  const hasFonts = useFontsLoaded();
  const mayShow = useStateOf(isReady);
  const isConnected = useStateOf(isConfigured);
  useAppState();
  useTimer1sHost();
  useAppOrientationHost();
  if (!hasFonts || !mayShow) return null;
  return (
    <ConnectivityFrame isWatched={isConnected}>
      <AppVersionProvider>
        <AppUpdatesProvider>
          <ActionSheetCustomProvider onPageChange={onPageChange}>
            <AppNavigator onReady={onReady} />
          </ActionSheetCustomProvider>
        </AppUpdatesProvider>
      </AppVersionProvider>
      <SecondTapShield />
      <AlertHost />
      <NoticeHost />
      <ToastHost />
      <LoadingGlobal />
    </ConnectivityFrame>
  );
}
