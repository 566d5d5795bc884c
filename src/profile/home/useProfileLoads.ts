import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { api } from '@/core/api';
import type { PurchasedPackage } from '@/core/model/paymentRecords';
import { useCached } from '@/core/queries/useCached';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import {
  fetchAvailablePackageInventoriesAction,
  fetchpackageStatsAction,
  fetchUserMeAction,
} from '@/core/store/userSlice';
import { useTask } from '@/core/useTask';
import { MQTTTopic, useMQTT } from '@/realtime';

interface ProfileLoads {
  /** Purchases that can still be paid. */
  waiting: PurchasedPackage[] | undefined;
  /** These and the learner's sessions are known, or could not be had. */
  isAnswered: boolean;
  isRefreshing: boolean;
  refresh: () => void;
}

/** What can't be had is left as it was, without a word. */
const leave = () => undefined;

/** Asks for all that the profile shows whenever the learner comes to it or pulls it, and when something has changed. */
export function useProfileLoads(): ProfileLoads {
  const dispatch = useAppDispatch();
  const events = useMQTT();
  const { data: waiting, refetch } = useCached({
    queryKey: ['Waiting_Payments'],
    queryFn: api.payment.filterWaitingPaymentPackages,
    // Coming to the page asks, in its turn.
    enabled: false,
  });
  const hasStats = useAppSelector(({ USER }) => USER.packageStats !== undefined);
  const [isAnswered, setAnswered] = useState(hasStats && waiting !== undefined);
  const load = useCallback(() => {
    const purchases = refetch();
    const shown = Promise.all([dispatch(fetchUserMeAction()), purchases]);
    void Promise.all([dispatch(fetchpackageStatsAction()), purchases]).then(() => setAnswered(true));
    void dispatch(fetchAvailablePackageInventoriesAction());
    return shown;
  }, [dispatch, refetch]);
  useFocusEffect(useCallback(() => void load().catch(leave), [load]));
  const { isFocused } = useNavigation();
  // An order was made, or paid for, or its time is over. Its card stands there when the learner comes back to the page.
  useEffect(
    () => events.on(MQTTTopic.uiBlockChanged, () => void (isFocused() ? load() : refetch()).catch(leave)),
    [events, isFocused, load, refetch],
  );
  const { isBusy, run } = useTask(load, leave);
  return { waiting, isAnswered, isRefreshing: isBusy, refresh: () => void run() };
}
