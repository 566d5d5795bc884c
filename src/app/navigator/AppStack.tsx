import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';

import { useIsAuthorized, useIsInReview } from '@/core/store/accessors';
import { useAppSelector } from '@/core/store/store';
import { useTranslation } from '@/i18n';
import { iconRegistry } from '@/ui/icons';
import { COLOR, weightStyle } from '@/ui/theme';

import { guestRoutes, modalRoutes, type RouteDefinition, userRoutes } from '../routes/routes';
import { PlaceholderScreen } from '../routes/screens';

const Stack = createNativeStackNavigator();

export const stackOptions: NativeStackNavigationOptions = {
  fullScreenGestureEnabled: true,
  headerBackButtonDisplayMode: 'minimal',
  headerBackIcon: { type: 'image', source: iconRegistry.back },
  headerTintColor: COLOR.gray[900],
  headerTitleStyle: { ...weightStyle('medium'), fontSize: 18 },
};

/** The root stack: one set of routes for learners, one for guests; no name is in both. */
export function AppStack() {
  const { t } = useTranslation();
  const isAuthorized = useIsAuthorized();
  const isGlobal = useAppSelector((state) => state.USER.isGlobalIP) ?? false;
  const isInReview = useIsInReview();
  const guestStart = isGlobal && !isInReview ? 'Slide' : 'Splasher';

  const draw = ({ name, screen, options, title }: RouteDefinition): ReactNode => (
    <Stack.Screen
      key={name}
      name={name}
      component={screen ?? PlaceholderScreen}
      options={title ? { ...options, title: t(title) } : options}
    />
  );
  return (
    <Stack.Navigator initialRouteName={isAuthorized ? 'Tabbar' : guestStart} screenOptions={stackOptions}>
      {isAuthorized ? userRoutes.map(draw) : guestRoutes.map(draw)}
      {isAuthorized && (
        <Stack.Group screenOptions={{ presentation: 'fullScreenModal' }}>{modalRoutes.map(draw)}</Stack.Group>
      )}
    </Stack.Navigator>
  );
}
