import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

/** The name of the deepest active route. */
export function getActiveRouteName(state: State): string {
  const route = state.routes[state.index ?? 0];
  if (!route) return '';
  return route.state ? getActiveRouteName(route.state) : route.name;
}
