import { expect, test } from 'vitest';

import { UserRegistrationPlanStatus as Status } from '@/core/model/enums';

import { trialStage } from './trialStage';

test('a trial lesson by what has become of it', () => {
  const names = (passes: (status: number) => boolean) =>
    Object.entries(Status).flatMap(([name, status]) => (passes(status) ? name : []));
  expect(names((status) => !trialStage(status).isCallDue)).toEqual(['SALE_NOT_CONFIRMED', 'SALE_ALLOW_TALK_NOW']);
  expect(names((status) => trialStage(status).canStart)).toEqual(['SALE_ALLOW_TALK_NOW']);
  expect(trialStage()).toEqual({ isCallDue: true, canStart: false });
});
