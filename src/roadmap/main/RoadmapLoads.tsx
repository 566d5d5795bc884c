import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useStateOf } from '@/core/State';
import { MQTTTopic, useMQTT } from '@/realtime';
import { profileSteps } from '@/signin';

import { Lessons } from '../detail/Lessons';
import { roadmaps } from './useRoadmapMain';

/** Loads the courses at first, when the service has news, and after a failure once connection or learner are back. */
export function RoadmapLoads() {
  const events = useMQTT();
  const isAsked = useStateOf(profileSteps.step) !== undefined;
  const hasBegun = useRef(false);
  useEffect(() => {
    // The answers to what the profile still lacks decide which courses there are.
    if (isAsked || hasBegun.current) return;
    hasBegun.current = true;
    void roadmaps.reload().then(Lessons.fetch);
  }, [isAsked]);
  useEffect(() => {
    const stops = [
      events.on(MQTTTopic.uiBlockChanged, () => void roadmaps.reload()),
      events.on(MQTTTopic.connected, roadmaps.makeUp),
      roadmaps.clear,
    ];
    return () => stops.forEach((stop) => stop());
  }, [events]);
  useFocusEffect(roadmaps.makeUp);
  return null;
}
