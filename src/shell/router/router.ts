import { CommonActions, type NavigationAction, type Route, StackActions, TabActions } from '@react-navigation/native';

import { UIManager } from '@/ui/popover/UIManager';

import { navigationRef } from './navigationRef';
import type { Destination, RootRoutes, RouteName, TabRoutes } from './routeParams';

type Open = <Name extends keyof RootRoutes>(...to: Destination<Name>) => void;

const rootRoutes = (): { name: string }[] =>
  navigationRef.isReady() ? (navigationRef.getRootState()?.routes ?? []) : [];

const rootKey = (): string | undefined => navigationRef.getRootState()?.key;

/** A request for a route that is not declared at the moment changes nothing. */
function dispatch(action: NavigationAction): void {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
}

/** An open popover closes first. Even with none open, this runs only after the handler that asked has finished. */
function afterPopover(action: NavigationAction): void {
  void UIManager.instance.waitForClean().finally(() => dispatch(action));
}

const opens =
  (actionFor: (name: string, params?: object) => NavigationAction): Open =>
  (...[name, params]) =>
    // A copy: React Navigation takes parameters that it has met before as dealt with.
    afterPopover(actionFor(name, params && { ...params }));

/** Moves between screens from anywhere. */
export const $router = {
  ref: navigationRef,

  push: opens(StackActions.push),
  /** Goes back to the route where it stands in the history already. */
  navigate: opens((name, params) => CommonActions.navigate(name, params, { pop: true })),
  replace: opens(StackActions.replace),
  reset: (...[name = 'Tabbar', params]: Destination | []) =>
    afterPopover(CommonActions.reset({ index: 0, routes: [{ name, params }] })),

  /** Closes a page together with the pages above it. */
  closeWith(name: keyof RootRoutes): void {
    const place = rootRoutes().findIndex((route) => route.name === name);
    if (place > 0) dispatch({ ...StackActions.pop(rootRoutes().length - place), target: rootKey() });
    else if (place === 0) $router.reset();
  },
  /** Closes a page alone: those above it stay, and the way back skips it. */
  skip(name: keyof RootRoutes): void {
    const routes = rootRoutes().filter((route) => route.name !== name);
    if (routes.length > 0)
      dispatch({ ...CommonActions.reset({ index: routes.length - 1, routes }), target: rootKey() });
  },
  pop: (count = 1) => dispatch(StackActions.pop(count)),
  popToRoot: () => dispatch(StackActions.popToTop()),
  jumpToTab: (_navigator: unknown, tab: keyof TabRoutes) => dispatch(TabActions.jumpTo(tab)),
  jumpToAny: (tab: keyof TabRoutes) => dispatch(TabActions.jumpTo(tab)),

  current: () =>
    navigationRef.isReady() ? (navigationRef.getCurrentRoute() as Route<RouteName> | undefined) : undefined,
  count: (): number | undefined => (navigationRef.isReady() ? navigationRef.getRootState()?.routes.length : undefined),
  target: () => navigationRef,
  isMounted: (name: keyof RootRoutes): boolean => rootRoutes().some((route) => route.name === name),
  isInRoom: (): boolean => $router.isMounted('Room'),
  canExitApp: (): boolean => $router.isInRoom() || $router.isMounted('SearchRoom'),
};
