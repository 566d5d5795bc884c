import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

import { renewTopics } from '@/core/queries/dailyQueries';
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
  const areTopicsOld = useRef(false);
  useEffect(() => void feed.load(false), [level, lang]);
  useEffect(() => {
    const stops = [
      events.on(MQTTTopic.uiBlockChanged, () => {
        areTopicsOld.current = true;
        void feed.load(areNewsSilent);
      }),
      events.on(MQTTTopic.connected, feed.makeUp),
    ];
    return () => stops.forEach((stop) => stop());
  }, [events, areNewsSilent]);
  useFocusEffect(
    useCallback(() => {
      comeBack();
      // Who has bought lessons meanwhile must not be asked to, and what was studied is offered again.
      if (areTopicsOld.current) renewTopics();
      areTopicsOld.current = false;
    }, []),
  );
}
