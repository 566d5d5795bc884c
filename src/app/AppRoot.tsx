import { QueryClientProvider } from '@tanstack/react-query';
import { Provider } from 'react-redux';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { queryClient } from '@/core/queries/queryClient';
import { store } from '@/core/store/store';
import { splash } from '@/platform/splash';
import { CrashGuard, SentryProvider } from '@/shell/crash';

import { App } from './App';

/** The app's main component. */
export const AppRoot = () => (
  <Provider store={store}>
    <SentryProvider>
      <CrashGuard hideSplashScreen={splash.hide}>
        <QueryClientProvider client={queryClient}>
          <SafeAreaProvider initialMetrics={initialWindowMetrics}>
            <App />
          </SafeAreaProvider>
        </QueryClientProvider>
      </CrashGuard>
    </SentryProvider>
  </Provider>
);
