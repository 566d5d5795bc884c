import { api } from '@/core/api';
import type { RegisteredTopic } from '@/core/model/topicRecords';
import { session } from '@/core/session/session';
import { useStateOf } from '@/core/State';
import { appState } from '@/platform/appState';

import { MQTTTopic } from '../mqtt/MQTTTopic';
import { channel } from '../services';
import { TopicSchedule } from './TopicSchedule';

/** The learner's booked lessons. Screens that show them call `sync` when they load or come back. */
export const topicSchedule = new TopicSchedule(api.topicRegistration);
session.onEnd(topicSchedule.clear);

/** Once in a run: from then on the list follows the service's events and the learner's returns. */
export function startTopicSchedule(): () => void {
  const stops = [
    channel.on(MQTTTopic.uiBlockChanged, () => void topicSchedule.sync()),
    appState.listen((isActive) => {
      if (isActive) void topicSchedule.sync();
    }),
  ];
  return () => stops.forEach((stop) => stop());
}

export const useTopicSchedule = (): readonly RegisteredTopic[] => useStateOf(topicSchedule.items);
