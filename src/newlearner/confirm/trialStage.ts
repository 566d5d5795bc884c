import { UserRegistrationPlanStatus } from '@/core/model/enums';

const { SALE_NOT_CONFIRMED, SALE_ALLOW_TALK_NOW } = UserRegistrationPlanStatus;

interface TrialStage {
  /** The team is still going to call. */
  isCallDue: boolean;
  /** The learner may choose who is there and begin, whoever was chosen before. */
  canStart: boolean;
}

/** What has become of a trial lesson, by its `UserRegistrationPlanStatus`; without one it has just been chosen. */
export const trialStage = (status = 0): TrialStage => ({
  isCallDue: status !== SALE_NOT_CONFIRMED && status !== SALE_ALLOW_TALK_NOW,
  canStart: status === SALE_ALLOW_TALK_NOW,
});
