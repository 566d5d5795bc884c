import { expect, test } from 'vitest';

import { TutorialFlow } from '@/core/model/enums';
import type { UserRecord } from '@/core/model/records';

import { nextStep } from './nextStep';

const complete = {
  tutorial_flow: TutorialFlow.TRIAL_VIETNAM,
  phone: '0900000001',
  name: 'Linh',
  audience_type: 15000,
  gender: null,
};
const empty = { ...complete, phone: null, name: null, audience_type: null };
const newcomer = { ...empty, tutorial_flow: TutorialFlow.GETTING_STARTED_VN };
const fromAbroad = { ...empty, tutorial_flow: TutorialFlow.GETTING_STARTED_GLOBAL };

const wanted = { wantsPhone: true };
const reviewed = { wantsPhone: true, isInReview: true };

test.each([
  ['a complete profile', complete, {}, undefined],
  ['nothing is known, and the number has to be proved', empty, wanted, 'phone'],
  ['the number need not be proved', empty, {}, 'name'],
  ['the number was proved while the service was asked', { ...empty, phone: '0900000001' }, wanted, 'name'],
  ['the name was the last thing missing', complete, { step: 'name' }, undefined],
  ['the name is known', { ...empty, name: 'Linh' }, {}, 'audience'],
  ['the audience has just been told', complete, { step: 'audience' }, 'gender'],
  ['the gender has been told', complete, { step: 'gender' }, 'success'],
  ['a picture was chosen', complete, { step: 'avatar' }, 'success'],
  ['under review', empty, reviewed, 'audience'],
  ['a newcomer without a number', newcomer, wanted, 'phone'],
  ['a newcomer who has proved it', { ...newcomer, phone: '0900000001' }, { step: 'phone' }, undefined],
  ['a learner from abroad', fromAbroad, wanted, undefined],
] as const)('%s', (_, user, situation, expected) => {
  const all = { isInReview: false, wantsPhone: false, step: undefined, ...situation };
  expect(nextStep({ user: user as UserRecord, ...all })).toBe(expected);
});
