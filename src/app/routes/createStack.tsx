import {
  createNavigatorFactory,
  NavigationContext,
  type ParamListBase,
  type StackActionHelpers,
  StackActions,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import { createContext, useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { lazyView } from '@/ui/lazyView';
import { COLOR } from '@/ui/theme';

import type { PageHeaderProps } from './PageHeader';

const PageHeader = lazyView(() => import('./PageHeader'), { isAhead: true });

/** Where the first page of an inner stack leads back to. */
const OuterBack = createContext<PageHeaderProps['back']>(undefined);

const useStack = useNavigationBuilder<
  StackNavigationState<ParamListBase>,
  StackRouterOptions,
  StackActionHelpers<ParamListBase>,
  NativeStackNavigationOptions,
  NativeStackNavigationEventMap
>;

function BrowserStack(props: NativeStackNavigatorProps) {
  const { state, descriptors, navigation, render } = useStack(StackRouter, props);
  const outerBack = useContext(OuterBack);
  const isInTab = useContext(NavigationContext) !== undefined;

  // A tab's first page may have no header. The next one has its title and way back without a connection, too.
  useEffect(() => {
    if (isInTab) void PageHeader.fetch();
  }, [isInTab]);

  // A press on the tab that is open leads back to its first page.
  useEffect(() => {
    const { addListener } = navigation as { addListener?: (event: string, listener: () => void) => () => void };
    return addListener?.('tabPress', () => {
      if (navigation.isFocused())
        navigation.dispatch({ ...StackActions.popToTop(), target: navigation.getState().key });
    });
  }, [navigation]);

  const pages = state.routes.flatMap((route) => {
    const page = descriptors[route.key];
    return page ? [{ ...page, route, title: page.options.title ?? route.name }] : [];
  });
  return render(
    pages.map(({ route, title, options, navigation: own, render: draw }, index) => {
      const before = pages[index - 1];
      const back = before ? { title: before.title, href: undefined } : outerBack;
      return (
        <View key={route.key} style={[styles.page, index !== state.index && styles.covered]}>
          {options.headerShown !== false && (
            <View style={styles.header}>
              <PageHeader route={route} navigation={own} options={options} title={title} back={back} />
            </View>
          )}
          <View style={[styles.content, options.contentStyle]}>
            <OuterBack.Provider value={back}>{draw()}</OuterBack.Provider>
          </View>
        </View>
      );
    }),
  );
}

/**
 * Pages above each other, for browsers. The library has such a stack, too, but measures every page before the first one
 * shows, and brings animated lists along for its headers: together a fifth of the way to the first screen.
 */
export const createStack = createNavigatorFactory(BrowserStack) as unknown as typeof createNativeStackNavigator;

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: COLOR.white },
  covered: { display: 'none' },
  // As high as its content will be.
  header: { minHeight: 64, zIndex: 1 },
  content: { flex: 1 },
});
