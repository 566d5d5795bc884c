import { $router, navigationRef } from '@/shell/router';

const hasProfileTab = (): boolean =>
  navigationRef
    .getRootState()
    ?.routes.find(({ name }) => name === 'Tabbar')
    ?.state?.routeNames?.includes('Profile') ?? false;

/** All purchases, over the profile if that is a tab: the way back leads there, not to the shop. */
export function showHistory(): void {
  $router.popToRoot();
  if (hasProfileTab()) {
    const params = { screen: 'PurchaseHistory', initial: false } as const;
    $router.navigate('Tabbar', { screen: 'Profile', params });
  } else {
    $router.navigate('PurchaseHistory');
  }
}
