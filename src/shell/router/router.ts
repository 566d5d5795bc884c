import { CommonActions, type Route, StackActions, TabActions } from '@react-navigation/native';

import { navigationRef } from './navigationRef';
import { UIManager } from './UIManager';

type Params = Record<string, unknown>;

const rootRoutes = (): { name: string }[] =>
  navigationRef.isReady() ? (navigationRef.getRootState()?.routes ?? []) : [];

/** A request for a route that nobody declares changes nothing. */
function dispatch(action: Parameters<typeof navigationRef.dispatch>[0]): void {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
}

/** An open popover closes first. Even with none open, this runs only after the handler that asked has finished. */
function afterPopover(act: () => void): void {
  void UIManager.instance.waitForClean().finally(act);
}

/** Moves between screens from anywhere. */
export const $router = {
  ref: navigationRef,

  push: (name: string, params?: Params) => afterPopover(() => dispatch(StackActions.push(name, params))),
  /** Goes back to the route where it stands in the history already. */
  navigate: (name: string, params?: Params) =>
    afterPopover(() => dispatch(CommonActions.navigate(name, params, { pop: true }))),
  replace: (name: string, params?: Params) => afterPopover(() => dispatch(StackActions.replace(name, params))),
  reset: (name = 'Tabbar', params?: Params) =>
    afterPopover(() => dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }))),

  pop: (count = 1) => dispatch(StackActions.pop(count)),
  popToRoot: () => dispatch(StackActions.popToTop()),
  jumpToTab: (_navigator: unknown, tab: string) => dispatch(TabActions.jumpTo(tab)),
  jumpToAny: (tab: string) => dispatch(TabActions.jumpTo(tab)),

  current: (): Route<string> | undefined => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined),
  count: (): number | undefined => (navigationRef.isReady() ? navigationRef.getRootState()?.routes.length : undefined),
  target: () => navigationRef,
  isMounted: (name: string): boolean => rootRoutes().some((route) => route.name === name),
  isInRoom: (): boolean => $router.isMounted('Room'),
  canExitApp: (): boolean => $router.isInRoom() || $router.isMounted('SearchRoom'),
};
