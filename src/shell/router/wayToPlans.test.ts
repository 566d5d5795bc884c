import { expect, test } from 'vitest';

import { TutorialFlow, UserLevel } from '@/core/model/enums';

import { wayToPlans } from './wayToPlans';

test.each([
  ['TRIAL_GLOBAL', 'TEST', ['Tabbar', { screen: 'Pricing' }]],
  ['GETTING_STARTED_GLOBAL', 'BEGINNER', ['Tabbar', { screen: 'Pricing' }]],
  ['MAIN_GLOBAL', 'BEGINNER', ['Pricing']],
  ['MAIN_GLOBAL', 'TEST', ['Payment']],
  ['MAIN_VIETNAM', 'BEGINNER', ['Payment']],
] as const)('%s, level %s, buys lessons at %j', (flow, level, way) =>
  expect(wayToPlans({ tutorial_flow: TutorialFlow[flow], level: UserLevel[level] })).toEqual(way),
);
