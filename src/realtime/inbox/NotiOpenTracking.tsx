import { memo, useEffect, useState } from 'react';

import { useIsGlobalUnfinishPurchaseCourse, useIsUserOpenNotificationThreeTimes } from '@/core/store/segments';
import { TrackingService } from '@/shell/tracking';

/** Reports an opened inbox. Its parent never redraws it: every count is one opening. */
export const NotiOpenTracking = memo(function NotiOpenTracking() {
  const [isFifthOpening] = useState(useIsUserOpenNotificationThreeTimes);
  const isBeforePurchase = useIsGlobalUnfinishPurchaseCourse();
  const isGlobal = isFifthOpening && isBeforePurchase;
  useEffect(() => void TrackingService.logMKT('Noti_open', isGlobal), [isGlobal]);
  return null;
});
