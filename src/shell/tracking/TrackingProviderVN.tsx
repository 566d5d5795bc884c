import { isByMonth, useIsUserTestTrialDoneNoneCourse } from '@/core/store/segments';

import { VIETNAM } from './engagement';
import { useBoughtPackage, useEngagement } from './useEngagement';

/** Reports what learners on the Vietnamese path turn to. Draws nothing. */
export function TrackingProviderVN(): null {
  useEngagement(
    false,
    [VIETNAM.trialDoneWithoutCourse, useIsUserTestTrialDoneNoneCourse()],
    [VIETNAM.boughtMonth, useBoughtPackage(isByMonth)],
  );
  return null;
}
