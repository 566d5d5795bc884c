import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';

import { queryClient } from '@/core/queries/queryClient';
import { MQTTTopic, useMQTT, usePopup } from '@/realtime';

import { HOME } from './homeQuery';
import { home } from './useHome';

/** What could not be had may come now. */
function makeUp(): void {
  void queryClient.refetchQueries({ queryKey: HOME, predicate: ({ state }) => state.status === 'error' });
  if (home.hashtags.state.get().failed) void home.hashtags.reload();
}

/** Loads the home at first, when the service has news, and after a failure once the network is back. */
export function useHomeLoads(): void {
  const events = useMQTT();
  // Before its parts ask for what they don't have: nothing is asked for twice.
  useLayoutEffect(() => home.refresh(), []);
  useEffect(() => {
    const stops = [events.on(MQTTTopic.uiBlockChanged, home.refresh), events.on(MQTTTopic.connected, makeUp)];
    return () => stops.forEach((stop) => stop());
  }, [events]);
  useFocusEffect(usePopup().startIfNeed);
}
