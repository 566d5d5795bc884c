import { expect, test } from 'vitest';

import { EFavoriteStatus } from '@/core/model/enums';

import { relationButtons } from './relationButtons';

const { NONE, FAVORITE, BLOCK, TRAIL_LESSON } = EFavoriteStatus;

test.each([
  [NONE, false, false, ['favorite', 'block']],
  [FAVORITE, false, true, ['favorited', 'block']],
  [BLOCK, false, false, ['unblock']],
  [TRAIL_LESSON, false, false, ['block']],
  [NONE, true, false, ['favorite', 'trial']],
  [BLOCK, true, false, ['trial']],
  [FAVORITE, true, true, ['trial']],
])('status %i, in a trial set-up %s, a newcomer from Vietnam %s: %j', (status, isTrialLesson, isStarter, buttons) =>
  expect(relationButtons(status, { isTrialLesson, isStarter })).toEqual(buttons),
);
