import { TabActions } from '@react-navigation/native';

import { navigationRef, type TabName, type TabRoutes } from '@/shell/router';

/** Changes the tab itself, if the learner has it: a page or a lesson that lies above the tabs stays there. */
export function switchTab<Name extends TabName>(tab: Name, params?: TabRoutes[Name]): void {
  const tabs = navigationRef.getRootState()?.routes.find(({ name }) => name === 'Tabbar')?.state;
  if (tabs?.routeNames?.includes(tab)) navigationRef.dispatch({ ...TabActions.jumpTo(tab, params), target: tabs.key });
}
