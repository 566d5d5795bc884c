import { RoleMemberT, RoomStatusT, TypeCommunityRoomT } from '../../src/core/model/communityRoomEnums.ts';
import type { GroupRoom } from './communityRoom.ts';
import { isPlayed } from './isPlayed.ts';
import type { Learner } from './learner.ts';
import { notify } from './notify.ts';
import type { World } from './world.ts';

/** Sends a request below "/community-rooms" in somebody's name. If it is refused, nothing happens. */
type Act = (person: Learner, path: string, body: Record<string, unknown>) => void;

/** Between an event and what somebody does about it. */
const INVITES_AFTER_SECONDS = 3;
const ACCEPTS_AFTER_SECONDS = 2;
const VISITORS_COME_AFTER_SECONDS = [4, 7, 11];
const RAISES_HAND_AFTER_SECONDS = 5;
const VISITORS_LEAVE_AFTER_SECONDS = 4;

const EVERY_MS = 1000;

const membersOf = ({ speakers, audiences }: GroupRoom) => [...speakers, ...audiences];

/** Whether a real learner is inside. Rooms without one are left as they are. */
export const isAttended = ({ accounts }: World, room: GroupRoom): boolean =>
  room.status === RoomStatusT.RUNNING && membersOf(room).some(({ user_id }) => !accounts.played(user_id));

/**
 * The other people take part in the learners' group rooms: hosts invite raised hands, the invited agree, a new public
 * room gets visitors, and planned rooms start at their time. Returns what ends this.
 */
export function keepCompany(world: World, act: Act): () => void {
  const { accounts, communityRooms: rooms, presence } = world;
  const after = (seconds: number, what: () => void) =>
    setTimeout(() => {
      if (world.isLively) what();
    }, seconds * 1000).unref();
  const join = (person: Learner, { id }: GroupRoom) => {
    if (!rooms.of(person.record.id)) act(person, 'join', { community_room_id: id });
  };

  /** Invites a raised hand, unless a real learner leads the room and decides about it. */
  function invite(room: GroupRoom, learnerId: number): void {
    const leaders = room.speakers
      .filter(({ role }) => role !== RoleMemberT.USER)
      .map(({ user_id }) => accounts.played(user_id));
    const [first] = leaders;
    const isUp = room.hands.some(({ user_id }) => user_id === learnerId);
    if (!first || leaders.includes(undefined) || !isUp) return;
    act(first, 'speaking-invitations/create', { community_room_id: room.id, target_user_id: learnerId });
  }

  /** A learner's new room gets visitors, and the first one raises a hand. */
  function visit(room: GroupRoom): void {
    if (accounts.played(room.owner_id) || room.type === TypeCommunityRoomT.PRIVATE) return;
    const place = { community_room_id: room.id };
    VISITORS_COME_AFTER_SECONDS.forEach((seconds, at) =>
      after(seconds, () => {
        const visitor = [...accounts.learners.values()].find(
          (one) => isPlayed(one) && presence.isOnline(one.record.id) && !rooms.of(one.record.id),
        );
        if (!visitor || !isAttended(world, room)) return;
        act(visitor, 'join', place);
        if (at === 0 && room.allow_raise)
          after(RAISES_HAND_AFTER_SECONDS, () => act(visitor, 'raise-hands/create', place));
      }),
    );
  }

  /** When no learner is left in their room, the visitors leave it, and it ends. */
  function goHome(room: GroupRoom): void {
    if (accounts.played(room.owner_id) || isAttended(world, room)) return;
    membersOf(room).forEach(({ user_id }, at) => {
      const visitor = accounts.played(user_id);
      after(VISITORS_LEAVE_AFTER_SECONDS + at, () => {
        if (visitor && !isAttended(world, room)) act(visitor, 'leave', { community_room_id: room.id });
      });
    });
  }

  /** A room has started: those who wanted to be reminded come, or get a notification. */
  function remind(room: GroupRoom): void {
    for (const id of room.reminders) {
      const learner = accounts.learners.get(id);
      if (!learner) continue;
      if (isPlayed(learner)) after(ACCEPTS_AFTER_SECONDS, () => join(learner, room));
      else {
        const url = `tavo://community-rooms/${room.id}`;
        notify(world, learner, { bold: room.topic_title, text: 'has started.', image: room.owner_avatar, url });
      }
    }
  }

  function startPlanned(): void {
    for (const room of rooms.all) {
      const isDue = room.status === RoomStatusT.PENDING && (room.schedule_at ?? 0) * 1000 <= Date.now();
      const host = isDue && world.isLively && accounts.played(room.owner_id);
      if (host) join(host, room);
    }
  }

  rooms.watch((event, room, learnerId = 0) => {
    if (event === 'room_started') remind(room);
    if (event === 'room_started' || (event === 'room_created' && room.status === RoomStatusT.RUNNING)) visit(room);
    if (event === 'member_request_speaking') after(INVITES_AFTER_SECONDS, () => invite(room, learnerId));
    if (event === 'user_left' || event === 'user_kicked') goHome(room);
    const invited = event === 'invite_member_speaking' && accounts.played(learnerId);
    if (invited)
      after(ACCEPTS_AFTER_SECONDS, () => act(invited, 'speaking-invitations/accept', { community_room_id: room.id }));
  });
  const clock = setInterval(startPlanned, EVERY_MS).unref();
  return () => clearInterval(clock);
}
