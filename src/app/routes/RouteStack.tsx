import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { PixelRatio, Platform, StyleSheet } from 'react-native';

import { useTranslation } from '@/i18n';
import { ButtonLeft } from '@/shell/header';
import { iconRegistry } from '@/ui/icons';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { COLOR, weightStyle } from '@/ui/theme';

import { createStack } from './createStack';
import { tabPageLayout } from './pageFocus';
import type { PageOptions, RouteDefinition, RouteTable } from './RouteTable';
import { titleOf } from './titleOf';

export const Stack = createStack();

/** Phones name their own arrow in the system's language; the browser's would be "Tabbar, back". */
const backArrow: NativeStackNavigationOptions['headerLeft'] = ({ canGoBack, tintColor }) =>
  canGoBack && <ButtonLeft color={tintColor} />;

export const stackOptions: PageOptions = {
  fullScreenGestureEnabled: true,
  headerBackButtonDisplayMode: 'minimal',
  headerBackIcon: { type: 'image', source: iconRegistry.back },
  headerLeft: Platform.OS === 'web' ? backArrow : undefined,
  headerTintColor: COLOR.gray[900],
  // Newer iPhones would lay a pane of glass under names and icons that the app draws itself.
  headerLeftBackgroundVisible: false,
  headerRightBackgroundVisible: false,
};

/** Android enlarges the titles of its own bars with the phone's letters. The app's other texts keep their size. */
function unscaled(style: PageOptions['headerTitleStyle']): PageOptions['headerTitleStyle'] {
  const { fontSize = 0, ...rest } = StyleSheet.flatten(style) ?? {};
  return Platform.OS === 'android' ? { ...rest, fontSize: fontSize / PixelRatio.getFontScale() } : style;
}

/** The pages of a table, as children of a stack. */
export function usePages(): <Routes>(routes: RouteTable<Routes>) => ReactNode {
  const { t } = useTranslation();
  const isZoomed = useIsZoomed();
  return (routes) =>
    Object.entries<RouteDefinition>(routes).map(([name, { screen, options }]) => {
      const title = titleOf(name, t);
      const headerTitleStyle = unscaled([
        styles.title,
        options?.headerTitleStyle,
        isZoomed && styles.zoomedTitle,
        weightStyle('medium', title),
      ]);
      return (
        <Stack.Screen key={name} name={name} component={screen} options={{ title, ...options, headerTitleStyle }} />
      );
    });
}

interface RouteStackProps<Routes> {
  routes: RouteTable<Routes>;
  /** What is open at first, the last one in front. Without it, the table's first page. */
  start?: readonly (keyof Routes & string)[];
}

/** A stack inside a tab. */
export function RouteStack<Routes>({ routes, start }: RouteStackProps<Routes>) {
  const pages = usePages();
  return (
    <Stack.Navigator
      initialRouteName={start?.[0]}
      UNSTABLE_router={({ getInitialState, getRehydratedState }) => ({
        getInitialState: (options) =>
          start ? getRehydratedState({ routes: start.map((name) => ({ name })) }, options) : getInitialState(options),
      })}
      screenOptions={{ ...stackOptions, headerTintColor: '#000000' }}
      screenLayout={tabPageLayout}
    >
      {pages(routes)}
    </Stack.Navigator>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 18 },
  /** Leaves room for the buttons beside it. */
  zoomedTitle: { fontSize: 14 },
});
