import { expect, test } from 'vitest';

import { TutorialFlow } from '@/core/model/enums';

import { wayToPlans } from './wayToPlans';

test.each([
  ['TRIAL_GLOBAL', ['Tabbar', { screen: 'Pricing' }]],
  ['GETTING_STARTED_GLOBAL', ['Tabbar', { screen: 'Pricing' }]],
  ['MAIN_GLOBAL', ['Pricing']],
  ['MAIN_VIETNAM', ['Payment']],
] as const)('%s buys lessons at %j', (flow, way) =>
  expect(wayToPlans({ tutorial_flow: TutorialFlow[flow] })).toEqual(way),
);
