import { TutorialFlow } from '@/core/model/enums';

import type { Destination } from './routeParams';

/** Where a learner buys lessons. Those from abroad have a tab for it, until they have a course. */
export function wayToPlans(flow: TutorialFlow | undefined): Destination {
  switch (flow) {
    case TutorialFlow.TRIAL_GLOBAL:
    case TutorialFlow.GETTING_STARTED_GLOBAL:
      return ['Tabbar', { screen: 'Pricing' }];
    case TutorialFlow.MAIN_GLOBAL:
      return ['Pricing'];
    default:
      return ['Payment'];
  }
}
