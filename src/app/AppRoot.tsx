import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { store } from '@/core/store/store';
import { startMetrics } from '@/platform/insets';
import { splash } from '@/platform/splash';
import { CrashGuard, SentryProvider } from '@/shell/crash';
import { UiRoot } from '@/ui/root/UiRoot';

import { App } from './App';

/** The app's main component. */
export const AppRoot = () => (
  <Provider store={store}>
    <SentryProvider>
      <CrashGuard hideSplashScreen={splash.hide}>
        <SafeAreaProvider initialMetrics={startMetrics}>
          <UiRoot>
            <App />
          </UiRoot>
        </SafeAreaProvider>
      </CrashGuard>
    </SentryProvider>
  </Provider>
);
