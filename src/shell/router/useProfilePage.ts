import { useNavigation } from '@react-navigation/native';

import type { ProfileRoutes } from './routeParams';
import { $router } from './router';

/** A page without parameters. */
type Page = {
  [Name in keyof ProfileRoutes]: undefined extends ProfileRoutes[Name] ? Name : never;
}[keyof ProfileRoutes];

/**
 * Opens a page of the profile. A profile that stands outside the profile's own stack opens that stack for it, with this
 * page alone: the way back leads to where the learner was, not to a second profile.
 */
export function useProfilePage(): (page: Page) => void {
  const navigation = useNavigation();
  return (page) => {
    if (navigation.getState()?.routeNames.includes('Setting')) navigation.navigate(page);
    else $router.push('ProfileScreen', { screen: page });
  };
}
