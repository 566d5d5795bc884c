import { createNavigationContainerRef } from '@react-navigation/native';

import type { AnyRoutes, RootRoutes } from './routeParams';

/** The one navigation container, for code that has no screen of its own. */
export const navigationRef = createNavigationContainerRef<RootRoutes>();

/** Whenever other pages are open, or other tabs in front. Returns the removal. */
export const onPageChange = (listener: () => void): (() => void) => navigationRef.addListener('state', listener);

declare global {
  // oxlint-disable-next-line typescript/no-namespace
  namespace ReactNavigation {
    /** Types what `useNavigation` gives. */
    interface RootParamList extends AnyRoutes {}
  }
}
