import type { GroupRoom } from '@/core/model/communityRoom';

/** Topics of this class can be talked about in a group. */
const GROUP_TOPICS = 2;
const NO_LEVEL = -99;

/** What the topic store shows for a room. */
export const topicsFor = (room?: Pick<GroupRoom, 'recommendLevel'>) => ({
  topicClassType: GROUP_TOPICS,
  level: room?.recommendLevel || NO_LEVEL,
});
