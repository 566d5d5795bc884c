import { useFocusEffect } from '@react-navigation/native';
import { useEffect } from 'react';

import { useUserInfo } from '@/core/store/accessors';
import { store } from '@/core/store/store';
import { fetchUserMeAction } from '@/core/store/userSlice';
import { MQTTTopic, topicSchedule, useMQTT } from '@/realtime';

import { feed } from './feed';

const comeBack = () => {
  feed.makeUp();
  void topicSchedule.sync();
  // The learner may come back from a lesson with another level.
  void store.dispatch(fetchUserMeAction());
};

/** Loads the topics at first, for another level or language, and when the service has news. */
export function useFeedLoads(areNewsSilent: boolean): void {
  const { level, lang } = useUserInfo() ?? {};
  const events = useMQTT();
  useEffect(() => void feed.load(false), [level, lang]);
  useEffect(() => {
    const stops = [
      events.on(MQTTTopic.uiBlockChanged, () => void feed.load(areNewsSilent)),
      events.on(MQTTTopic.connected, feed.makeUp),
    ];
    return () => stops.forEach((stop) => stop());
  }, [events, areNewsSilent]);
  useFocusEffect(comeBack);
}
