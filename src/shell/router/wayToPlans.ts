import { TutorialFlow } from '@/core/model/enums';
import type { UserRecord } from '@/core/model/records';

import type { Destination } from './routeParams';

/** Where a learner buys lessons. Those from abroad have a tab for it, until they have a course; then it is a page. */
export function wayToPlans(user: Pick<UserRecord, 'tutorial_flow'> | undefined): Destination {
  switch (user?.tutorial_flow) {
    case TutorialFlow.TRIAL_GLOBAL:
    case TutorialFlow.GETTING_STARTED_GLOBAL:
      return ['Tabbar', { screen: 'Pricing' }];
    case TutorialFlow.MAIN_GLOBAL:
      return ['Pricing'];
    default:
      return ['Payment'];
  }
}
