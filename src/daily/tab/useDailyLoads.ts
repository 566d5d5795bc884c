import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { session } from '@/core/session/session';
import { useUserInfo } from '@/core/store/accessors';
import { useAppDispatch } from '@/core/store/store';
import { fetchUserMeAction } from '@/core/store/userSlice';
import { MQTTTopic, useMQTT } from '@/realtime';

import type { DailyFeed } from './DailyFeed';

/** When the tab loads: at first, for another level or language, and silently when the service says so. */
export function useDailyLoads({ load, clear }: DailyFeed, syncBookings: () => Promise<void>): void {
  const { level, lang } = useUserInfo() ?? {};
  const dispatch = useAppDispatch();
  const events = useMQTT();

  useEffect(() => void load(false), [load, level, lang]);
  useEffect(() => events.on(MQTTTopic.uiBlockChanged, () => void load(true)), [events, load]);
  useEffect(() => session.onEnd(clear), [clear]);
  // The learner may come back from a lesson with another level.
  useFocusEffect(
    useCallback(() => {
      void syncBookings();
      void dispatch(fetchUserMeAction());
    }, [syncBookings, dispatch]),
  );
}
