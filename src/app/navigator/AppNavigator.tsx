import { DefaultTheme, type DocumentTitleOptions, NavigationContainer } from '@react-navigation/native';
import { memo } from 'react';

import { useIsAuthorized } from '@/core/store/accessors';
import { $t, isRTL } from '@/i18n';
import { navigationRef } from '@/shell/router';
import { lazyView } from '@/ui/lazyView';
import { COLOR } from '@/ui/theme';

import { usePageFocus } from '../routes/pageFocus';
import { nameOfPage } from '../routes/titleOf';
import { AppStack } from './AppStack';
import { useBackButtonHandler } from './useBackButtonHandler';
import { useNavigationPersistence } from './useNavigationPersistence';

const SignedInLayer = lazyView(() => import('../SignedInLayer'));

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, primary: COLOR.primary[500], background: COLOR.white },
};

const windowTitle: DocumentTitleOptions['formatter'] = (options, route) => {
  const name = nameOfPage(options, route, $t);
  return name ? `${name} · Tavo` : 'Tavo';
};

/** The navigation container of the app. It keeps the handlers of its first drawing. */
export const AppNavigator = memo(
  function AppNavigator({ onReady }: { onReady: () => void }) {
    const { onNavigationStateChange } = useNavigationPersistence();
    const isAuthorized = useIsAuthorized();
    useBackButtonHandler();
    usePageFocus();
    return (
      <NavigationContainer
        ref={navigationRef}
        theme={theme}
        onReady={onReady}
        onStateChange={onNavigationStateChange}
        direction={isRTL ? 'rtl' : 'ltr'}
        documentTitle={{ formatter: windowTitle }}
      >
        <AppStack />
        {isAuthorized && <SignedInLayer />}
      </NavigationContainer>
    );
  },
  () => true,
);
