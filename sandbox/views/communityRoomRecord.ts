import { RoomStatusT } from '../../src/core/model/communityRoomEnums.ts';
import type { CommunityRoom } from '../../src/core/model/records.ts';
import { mayStart } from '../world/communityRoom.ts';
import type { GroupRoom } from '../world/communityRoom.ts';

const mayJoin = (room: GroupRoom, learnerId: number | undefined) =>
  room.status === RoomStatusT.RUNNING || (room.owner_id === learnerId && mayStart(room));

/** A room as one learner sees it, or as everybody does to whom it is nothing special. */
export function communityRoomRecord(room: GroupRoom, learnerId?: number): CommunityRoom {
  const {
    hands,
    reminders,
    password: _password,
    invited: _invited,
    kicked: _kicked,
    toRate: _toRate,
    ...record
  } = room;
  return {
    ...record,
    member_raise_hand: hands.map(({ user_id }) => user_id),
    member_count: room.speakers.length + room.audiences.length,
    share_link: `/community-rooms/${room.id}`,
    // What runs comes first, the newest on top; then what starts next.
    sort_by: room.status === RoomStatusT.RUNNING ? -(room.start_at ?? 0) : (room.schedule_at ?? 0),
    is_subscribed: learnerId !== undefined && reminders.has(learnerId),
    reminder_counter: reminders.size,
    buttons: [{ action: 'join', is_enable: mayJoin(room, learnerId) }],
  };
}
