import type { NavigationState, PartialState } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';

import { useStateOf } from '@/core/State';
import { navigationRef } from '@/shell/router';
import { TapShield } from '@/ui/guard';
import { openModals } from '@/ui/overlay/openModals';

type State = NavigationState | PartialState<NavigationState>;

/** How many pages lie over another one, in all stacks. Tabs lie beside each other, and may be pressed twice. */
function coveringPages(navigator?: State): number {
  if (!navigator) return 0;
  const { type, routes } = navigator;
  return routes.reduce((count, { state }) => count + coveringPages(state), type === 'stack' ? routes.length - 1 : 0);
}

const onPageChange = (listener: () => void) => navigationRef.addListener('state', listener);
const countPages = () => coveringPages(navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** A close button often lies over that of the page below: a double tap closes one page, one sheet or one dialog. */
export function SecondTapShield() {
  const pages = useSyncExternalStore(onPageChange, countPages, countPages);
  const modals = useStateOf(openModals).length;
  return <TapShield of={`${pages} ${modals}`} isUnderFinger />;
}
