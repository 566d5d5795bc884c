import { useFocusEffect } from '@react-navigation/native';
import { useEffect } from 'react';

import { useChild } from '@/core/store/accessors';
import { MQTTTopic, useMQTT, usePopup } from '@/realtime';

import { home } from './useHome';

/** For the home's screen: its content comes at first and when the service has news, waiting popups when it is in front. */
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
