import type { Destination, TabName } from '@/shell/router';

import { guestRoutes, learnerRoutes, modalRoutes } from '../navigator/rootRoutes';
import { dailyRoutes, profileRoutes, roadmapRoutes } from '../routes/nestedRoutes';

const STACKS: Partial<Record<TabName, object>> = {
  Topics: dailyRoutes,
  GlobalDaily: dailyRoutes,
  Roadmap: roadmapRoutes,
};

/** The way to a route by its name, through the tab or the stack that holds it. Guests have no tabs. */
export function wayTo(name: string, params: object | undefined, tabs: readonly TabName[] | undefined): Destination {
  const page = { screen: name, params, initial: false };
  const ways: Record<string, [string, object?]> = {};
  const add = (routes: object, ...way: [string, object?]) => {
    for (const route of Object.keys(routes)) ways[route] = way;
  };
  if (tabs) {
    add(profileRoutes, 'ProfileScreen', page);
    for (const tab of tabs) {
      add(STACKS[tab] ?? {}, 'Tabbar', { screen: tab, params: page });
      add({ [tab]: tab }, 'Tabbar', { screen: tab, params });
    }
  }
  add(tabs ? { ...learnerRoutes, ...modalRoutes } : guestRoutes, name, params);

  if (Object.hasOwn(ways, name)) return ways[name] as unknown as Destination;
  const known = Object.keys(ways).toSorted().join(', ');
  throw new Error(`There is no "${name}" for ${tabs ? 'this learner' : 'a guest'}. There are: ${known}`);
}
