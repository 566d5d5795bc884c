import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useState } from 'react';

import { useTopicSchedule } from '@/booking';
import { api } from '@/core/api';
import { session } from '@/core/session/session';
import { useStateOf } from '@/core/State';
import { useUserInfo } from '@/core/store/accessors';
import { useAppDispatch } from '@/core/store/store';
import { fetchUserMeAction } from '@/core/store/userSlice';
import { MQTTTopic, useMQTT } from '@/realtime';

import { DailyFeed } from './DailyFeed';
import type { Daily } from './useDaily';

/** Composes a Topics tab: at first, for another level or language, and when the service has news. */
export function useDailyFeed(areNewsSilent: boolean): { feed: DailyFeed; daily: Daily } {
  const { level, lang } = useUserInfo() ?? {};
  const { sync } = useTopicSchedule();
  const dispatch = useAppDispatch();
  const events = useMQTT();
  const [feed] = useState(() => new DailyFeed(api.common, sync));
  const state = useStateOf(feed.state);

  useEffect(() => void feed.load(false), [feed, level, lang]);
  useEffect(() => {
    const stops = [
      events.on(MQTTTopic.uiBlockChanged, () => void feed.load(areNewsSilent)),
      events.on(MQTTTopic.connected, feed.makeUp),
      session.onEnd(feed.clear),
    ];
    return () => stops.forEach((stop) => stop());
  }, [events, feed, areNewsSilent]);
  useFocusEffect(
    useCallback(() => {
      feed.makeUp();
      void sync();
      // The learner may come back from a lesson with another level.
      void dispatch(fetchUserMeAction());
    }, [feed, sync, dispatch]),
  );
  return { feed, daily: useMemo(() => ({ ...state, onRefreshUIBlock: feed.load }), [state, feed]) };
}
