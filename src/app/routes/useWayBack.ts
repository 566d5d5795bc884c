import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';

import { $router, stackToLeave, useClosePage } from '@/shell/router';

/** Closes the page that it is called on, if there is one below. A search and a lesson are left by their own buttons. */
export function useWayBack(): (() => void) | undefined {
  const navigation = useNavigation();
  const { key } = useRoute();
  const close = useClosePage();
  const hasPageBelow = useNavigationState(() => stackToLeave(navigation, key) !== undefined);
  return hasPageBelow && !$router.canExitApp() ? close : undefined;
}
