import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { api } from '@/core/api';
import type { PurchasedPackage } from '@/core/model/paymentRecords';
import { useCached } from '@/core/queries/useCached';
import { useAppDispatch } from '@/core/store/store';
import {
  fetchAvailablePackageInventoriesAction,
  fetchpackageStatsAction,
  fetchUserMeAction,
} from '@/core/store/userSlice';
import { useTask } from '@/core/useTask';
import { onNews } from '@/realtime';

interface ProfileLoads {
  /** Purchases that can still be paid. */
  waiting: PurchasedPackage[] | undefined;
  isRefreshing: boolean;
  refresh: () => void;
}

/** What can't be had is left as it was, without a word. */
const leave = () => undefined;

/** Asks for all that the profile shows whenever the learner comes to it or pulls it, and when something has changed. */
export function useProfileLoads(): ProfileLoads {
  const dispatch = useAppDispatch();
  const { data: waiting, refetch } = useCached({
    queryKey: ['Waiting_Payments'],
    queryFn: api.payment.filterWaitingPaymentPackages,
    // Coming to the page asks, in its turn.
    enabled: false,
  });
  const load = useCallback(() => {
    const shown = Promise.all([dispatch(fetchUserMeAction()), refetch()]);
    void dispatch(fetchpackageStatsAction());
    void dispatch(fetchAvailablePackageInventoriesAction());
    return shown;
  }, [dispatch, refetch]);
  useFocusEffect(
    useCallback(() => {
      const ask = () => void load().catch(leave);
      ask();
      // A purchase was paid for, or its time is over.
      return onNews(ask);
    }, [load]),
  );
  const { isBusy, run } = useTask(load, leave);
  return { waiting, isRefreshing: isBusy, refresh: () => void run() };
}
