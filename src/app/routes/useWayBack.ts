import { useNavigationState, useRoute } from '@react-navigation/native';

import { $router, useClosePage } from '@/shell/router';

/** Closes the page that it is called on, if there is one below. A search and a lesson are left by their own buttons. */
export function useWayBack(): (() => void) | undefined {
  const { key } = useRoute();
  const close = useClosePage();
  const hasPageBelow = useNavigationState(({ type, routes }) => type === 'stack' && routes[0]?.key !== key);
  return hasPageBelow && !$router.canExitApp() ? close : undefined;
}
