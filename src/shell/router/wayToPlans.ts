import { TutorialFlow, UserLevel } from '@/core/model/enums';
import type { UserRecord } from '@/core/model/records';

import type { Destination } from './routeParams';

/**
 * Where a learner buys lessons. Those from abroad have a tab for it, until they have a course; then a page, once a lesson
 * has told their level.
 */
export function wayToPlans(user: Pick<UserRecord, 'tutorial_flow' | 'level'> | undefined): Destination {
  switch (user?.tutorial_flow) {
    case TutorialFlow.TRIAL_GLOBAL:
    case TutorialFlow.GETTING_STARTED_GLOBAL:
      return ['Tabbar', { screen: 'Pricing' }];
    case TutorialFlow.MAIN_GLOBAL:
      return user.level === UserLevel.TEST ? ['Payment'] : ['Pricing'];
    default:
      return ['Payment'];
  }
}
