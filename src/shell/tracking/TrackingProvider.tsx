import { isMonthCourse, useIsUserTestTrialDone } from '@/core/store/segments';
import { useAppSelector } from '@/core/store/store';

import { GLOBAL } from './engagement';
import { useBoughtPackage, useEngagement } from './useEngagement';

/** Reports what learners on the global path turn to. Draws nothing. */
export function TrackingProvider(): null {
  const { isPendingPurchase, isRegisteredTopics } = useAppSelector((state) => state.setUpTrialLessonSlice);
  useEngagement(true, [GLOBAL.pendingPurchase, isPendingPurchase]);
  useEngagement(true, [GLOBAL.registeredTopics, isRegisteredTopics]);
  useEngagement(
    true,
    [GLOBAL.trialDone, useIsUserTestTrialDone()],
    [GLOBAL.monthlyPackage, useBoughtPackage(isMonthCourse)],
  );
  return null;
}
