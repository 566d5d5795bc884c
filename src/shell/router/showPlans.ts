import { store } from '@/core/store/store';

import { $router } from './router';
import { wayToPlans } from './wayToPlans';

/** Leads to where the learner buys lessons, and from there back to the tabs: what stands above them goes. */
export function showPlans(): void {
  $router.popToRoot();
  $router.navigate(...wayToPlans(store.getState().USER.current));
}
