import type { NavigationState, PartialState } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';

import { useStateOf } from '@/core/State';
import { navigationRef, onPageChange } from '@/shell/router';
import { TapShield } from '@/ui/guard';
import { openModals } from '@/ui/overlay/openModals';

type State = NavigationState | PartialState<NavigationState>;

/** The pages that lie over another one, in all stacks. Tabs lie beside each other, and may be pressed twice. */
function coveringPages(navigator?: State): unknown[] {
  if (!navigator) return [];
  const { type, routes } = navigator;
  const covering = type === 'stack' ? routes.slice(1).map(({ key }) => key) : [];
  return [...covering, ...routes.flatMap(({ state }) => coveringPages(state))];
}

const pagesNow = () => coveringPages(navigationRef.isReady() ? navigationRef.getRootState() : undefined).join(' ');

/** A close button often lies over that of the page below: a double tap closes one page, one sheet or one dialog. */
export function SecondTapShield() {
  const pages = useSyncExternalStore(onPageChange, pagesNow, pagesNow);
  const modals = useStateOf(openModals).length;
  return <TapShield of={`${pages} ${modals}`} isUnderFinger />;
}
