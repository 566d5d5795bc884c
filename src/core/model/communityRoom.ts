import type { CamelCased } from './camelCase';
import type { CommunityMember, CommunityRoom, JoinedCommunityRoom } from './socialRecords';

/** As the service sends it. */
export interface RaiseHandRecord {
  id: number;
  user_id: number;
  community_room_id: string;
  name: string;
  avatar: string;
  level: number;
}

export type GroupMember = CamelCased<CommunityMember>;
export type GroupRoom = CamelCased<CommunityRoom>;
/** The room that the learner is in, with the access to its sound and its slides. */
export type JoinedGroupRoom = CamelCased<JoinedCommunityRoom>;
export type RaiseHandRequest = CamelCased<RaiseHandRecord>;
