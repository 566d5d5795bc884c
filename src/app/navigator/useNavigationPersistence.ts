import type { NavigationState, PartialState } from '@react-navigation/native';
import { useRef } from 'react';

import { updateCurrentRoute } from '@/core/store/navigationSlice';
import { useAppDispatch } from '@/core/store/store';
import { save } from '@/platform/storage';
import { getActiveRouteName } from '@/shell/router';

const NAVIGATION_PERSISTENCE_KEY = 'NAVIGATION_STATE';

interface SavedState {
  index?: number;
  routes: { name: string; state?: SavedState }[];
}

/** Where the learner is, without what the routes were opened with: parameters can hold anything, secrets too. */
const withoutParams = ({ index, routes }: NavigationState | PartialState<NavigationState>): SavedState => ({
  index,
  routes: routes.map(({ name, state }) => (state ? { name, state: withoutParams(state) } : { name })),
});

/** Keeps the active route's name in the store and the whole state on the device. */
export function useNavigationPersistence() {
  const dispatch = useAppDispatch();
  const active = useRef<string>(undefined);

  const onNavigationStateChange = (state: NavigationState | undefined) => {
    if (!state) return;
    const name = getActiveRouteName(state);
    if (name !== active.current) dispatch(updateCurrentRoute(name));
    active.current = name;
    save(NAVIGATION_PERSISTENCE_KEY, withoutParams(state));
  };

  return { onNavigationStateChange };
}
