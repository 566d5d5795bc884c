import { expect, it } from 'vitest';

import type { LevelUp, UserPopup } from '@/core/model/afterLessonRecords';

import { pendingItem } from './popupSource';
import { popupView } from './popupView';
import { LevelUpAction, RateType, UserPopupType } from './types';

const { LEVEL_UP, RECEIVED_REWARD_PACKAGE, TOPIC_REGISTRATION_CANCELLED } = UserPopupType;

const popup = (type: number, level?: Partial<LevelUp>): UserPopup => ({
  id: 1,
  type,
  data: level && { level_up: { level: 2201, rating_type: RateType.EVALUATED, ...level } as LevelUp },
});

it.each([
  ['a reward', popup(RECEIVED_REWARD_PACKAGE), undefined],
  ['a cancelled booking', popup(TOPIC_REGISTRATION_CANCELLED), 'scheduleCancelled'],
  [
    'a cancelled booking with a review',
    popup(TOPIC_REGISTRATION_CANCELLED, { level_up_action: 4 }),
    'scheduleCancelled',
  ],
  ['a review without a result', popup(LEVEL_UP, { level_up_action: LevelUpAction.NO_ACTION }), undefined],
  ['a quick review', popup(LEVEL_UP, { level_up_action: 0, rating_type: RateType.QUICK_REVIEW }), 'quickRate'],
  ['a new level', popup(LEVEL_UP, { level_up_action: LevelUpAction.LEVEL_UP }), 'levelUp'],
  ['the same level', popup(LEVEL_UP, { level_up_action: LevelUpAction.NO_LEVEL_UP }), 'noLevelUp'],
  ['a level below the course', popup(LEVEL_UP, { level_up_action: LevelUpAction.LEVEL_UP, level: -1 }), 'noLevelUp'],
])('shows %s with its own view', (_what, pending, kind) => {
  const item = pendingItem(pending, false);
  expect(item && popupView(item).kind).toBe(kind);
});
