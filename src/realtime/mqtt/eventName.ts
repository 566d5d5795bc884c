import { MQTTTopic } from './MQTTTopic';

const COMMUNITY_ROOMS = [
  'community-room/',
  'community-room-user/',
  'community-room-lobby/',
  'community-room-lobby-updated/',
];

/** The event that a topic stands for; "" for none. */
export function eventNameOf(topic: string): string {
  const last = topic.slice(topic.lastIndexOf('/') + 1);
  if (COMMUNITY_ROOMS.some((prefix) => topic.includes(prefix))) return `community-room/${last}`;
  return last === MQTTTopic.channelMessage && topic.includes('/room') ? MQTTTopic.chat_message : last;
}
