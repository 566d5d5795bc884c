import { useFocusEffect } from '@react-navigation/native';
import { useEffect } from 'react';

import { useChild } from '@/core/store/accessors';
import { MQTTTopic, useMQTT, usePopup } from '@/realtime';

import { home } from './useHome';

/** Loads the home at first, when the service has news, and after a failure once the network is back. */
export function useHomeLoads(): void {
  const events = useMQTT();
  const id = useChild()?.id;
  useEffect(() => void home.refresh(), [id]);
  useEffect(() => {
    const stops = [
      events.on(MQTTTopic.uiBlockChanged, () => void home.refresh()),
      events.on(MQTTTopic.connected, home.makeUp),
      home.clear,
    ];
    return () => stops.forEach((stop) => stop());
  }, [events]);
  useFocusEffect(usePopup().startIfNeed);
}
