import type { RaiseHandRecord } from '../../src/core/model/communityRoom.ts';
import { RoleMemberT, RoomStatusT, TypeCommunityRoomT } from '../../src/core/model/communityRoomEnums.ts';
import type { CommunityMember, CommunityRoom } from '../../src/core/model/records.ts';
import type { Learner } from './learner.ts';

/** Fields of a room's record that depend on who asks, or follow from the others. */
type Composed =
  | 'buttons'
  | 'is_subscribed'
  | 'member_count'
  | 'member_raise_hand'
  | 'reminder_counter'
  | 'share_link'
  | 'sort_by';

/** A group room as the service keeps it. */
export interface GroupRoom extends Omit<CommunityRoom, Composed> {
  password?: string;
  /** Raised hands, the first one first. */
  hands: RaiseHandRecord[];
  invited: Set<number>;
  kicked: Set<number>;
  reminders: Set<number>;
  /** Everybody who was inside and has not rated the room yet. */
  toRate: Set<number>;
}

export interface NewRoom {
  title: string;
  topicId: number | null;
  allowRaise: boolean;
  password?: string;
  level: number;
  /** Unix seconds; null for a room that starts at once. */
  scheduleAt: number | null;
}

/** A host may start a planned room so many seconds before its time. */
const EARLY_SECONDS = 15 * 60;

export const seconds = () => Math.floor(Date.now() / 1000);

export const mayStart = ({ schedule_at }: GroupRoom) => (schedule_at ?? 0) - seconds() <= EARLY_SECONDS;

export const memberOf = ({ record }: Learner, role: CommunityMember['role'], joined_at = seconds()) => ({
  user_id: record.id,
  name: record.name ?? 'Learner',
  avatar: record.avatar ?? '',
  country: record.country ?? 'VN',
  level: record.level,
  joined_at,
  role,
  allow_camera: role === RoleMemberT.OWNER,
});

/** A room in which nobody is yet, not even its host. */
export function newCommunityRoom(id: string, { record: owner }: Learner, wanted: NewRoom): GroupRoom {
  const waits = wanted.scheduleAt !== null;
  return {
    id,
    topic_title: wanted.title,
    topic_id: wanted.topicId,
    start_at: waits ? null : seconds(),
    schedule_at: wanted.scheduleAt,
    end_at: null,
    allow_raise: wanted.allowRaise,
    type: wanted.password === undefined ? TypeCommunityRoomT.PUBLIC : TypeCommunityRoomT.PRIVATE,
    password: wanted.password,
    status: waits ? RoomStatusT.PENDING : RoomStatusT.RUNNING,
    recommend_level: wanted.level,
    owner_id: owner.id,
    owner_name: owner.name ?? 'Learner',
    owner_avatar: owner.avatar ?? '',
    country: owner.country ?? 'VN',
    speakers: [],
    audiences: [],
    invite_code: id.slice(0, 8),
    version: 1,
    hands: [],
    invited: new Set(),
    kicked: new Set(),
    reminders: new Set(),
    toRate: new Set(),
  };
}
