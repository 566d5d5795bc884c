import { useEffect, useRef } from 'react';

import { api } from '@/core/api';
import { ApiError } from '@/core/http';
import { isPurchaseOver } from '@/core/isPurchaseOver';
import { PurchasedNextAction } from '@/core/model/enums';
import type { PaymentMethodInfo } from '@/core/model/paymentRecords';
import { $loading, $notifier } from '@/core/notices';
import { store } from '@/core/store/store';
import { useSetUpTrialLesson } from '@/core/store/trialLessonContext';
import { UserActions } from '@/core/store/userSlice';
import { useTask } from '@/core/useTask';
import { write } from '@/core/write';
import { appState } from '@/platform/appState';
import { $router, type ModalRoutes } from '@/shell/router';
import { TrackingService } from '@/shell/tracking';

/** Orders a lesson together with the package that pays for it. */
const orderLesson = write(api.payment.savePurchasePackage, { nonce: true, isOver: isPurchaseOver });

/** The page goes with the set-up; why the payment failed has to be read over what comes next. */
const REASON_SHOWS_FOR_MS = 8000;

/** Buys the offered package for this lesson, and reports who leaves without. */
export function usePayment(lesson: NonNullable<ModalRoutes['PaySchedule']>): (method: PaymentMethodInfo) => void {
  const { packageSchedule } = useSetUpTrialLesson();
  const hasPressed = useRef(false);
  useEffect(() => {
    let wasActive = true;
    return appState.listen((isActive) => {
      const event = hasPressed.current ? 'User_Pay_Test_Fail_Click' : 'User_Pay_Test_Fail_noclick';
      if (wasActive && !isActive) void TrackingService.logMKT(event);
      wasActive = isActive;
    });
  }, []);

  const { run } = useTask(
    async ({ payment_method }: PaymentMethodInfo) => {
      $loading.show();
      // The reason of an earlier attempt would lie over the payment.
      $notifier.hide();
      try {
        const offer = packageSchedule?.package_info;
        // Nothing is ordered before its price is known.
        if (offer?.initial_price.price === undefined) throw new ApiError('');
        const { data: purchase } = await orderLesson({
          package_id: offer.id,
          payment_method,
          topic_registration_info: {
            hash_tag_id: lesson.hashtagId ?? '',
            moderator_id: lesson.mod?.id ?? '',
            start_time: lesson.selectedTime ?? 0,
            topic_id: lesson.topicId ?? '',
          },
        });
        if (purchase?.next_action !== PurchasedNextAction.FOLLOW_PAYMENT_URL) return;
        $router.popToRoot();
        $router.push('PricingWebView', { id: purchase.id, payment_url: purchase.payment_url });
      } finally {
        // One attempt ends the set-up, whatever came of it: "Get started" knows what is next.
        store.dispatch(UserActions.updateIsTestTrail(false));
        $loading.hide();
      }
    },
    (error) => $notifier.errorMessage(error, REASON_SHOWS_FOR_MS),
  );
  return (method) => {
    hasPressed.current = true;
    void run(method);
  };
}
