/*
 * Leads two learners from strangers to friends and back, and lists the people at each stage. The
 * state lives in call.world.friendships, one store for both sides, and is read from the caller's
 * side: one open request is PENDING for its sender and RECEIVE for its receiver. Whoever changes
 * something also has the other learner's blocks marked as changed, and asking or accepting sends a
 * notification as well. The lists share one row builder and differ only in the ids that they feed
 * into it.
 */
import { EFriendStatus } from '../../src/core/model/enums.ts';
import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { FriendRow } from '../../src/core/model/records.ts';
import type { Call } from '../http/call.ts';
import { paged } from '../http/paged.ts';
import { invalid, notFound } from '../http/refusal.ts';
import { said } from '../http/reply.ts';
import type { Routes } from '../http/routes.ts';
import type { Learner } from '../world/learner.ts';
import { notify } from '../world/notify.ts';
import { blocksChanged, seconds } from '../world/world.ts';
import { personOf, publicProfile } from './users.ts';

type Row = Omit<FriendRow, 'level'> & Partial<Pick<FriendRow, 'level'>>;

/**
 * An id without an account yields an empty array, which flatMap drops, so a list can be shorter
 * than the ids given. The created_at field appears only where a time came along, as it does for
 * requests but not for friends or suggestions.
 */
const rows = (call: Call, people: { id: number; at?: number }[]): Row[] =>
  people.flatMap(({ id, at }) => {
    const person = call.world.accounts.learners.get(id);
    const status = call.world.friendships.status(call.me.record.id, id);
    return person ? { ...publicProfile(person), status, ...(at ? { created_at: at } : {}) } : [];
  });

const statsOf = (call: Call, id: number) => ({
  id: personOf(call, id).record.id,
  status: call.world.friendships.status(call.me.record.id, id),
  friend_count: call.world.friendships.friendsOf(id).length,
});

/** Names are found without their accents, too. */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').replace(/đ/gi, 'd').trim().toLowerCase();

function friends(call: Call) {
  // Keyword and names pass through the same function, so "dang" finds "Đặng Anh", which becomes
  // "dang anh". The letter đ needs its own replacement because NFD does not split off its stroke.
  // Without a keyword all friends match.
  const keyword = plain(call.query.keyword ?? '');
  const all = rows(
    call,
    call.world.friendships.friendsOf(call.me.record.id).map((id) => ({ id })),
  );
  return paged(
    call,
    all.filter(({ name }) => plain(name).includes(keyword)),
    20,
    ({ id }) => id,
  );
}

/** Strangers, those of the same level first. */
function suggested(call: Call) {
  // The distance counts both ways: for a learner of level 3, levels 2 and 4 are equally near, and
  // the stable sort leaves such people in the order in which they were found.
  const distance = ({ record }: Learner) => Math.abs(record.level - call.me.record.level);
  // Only the status NONE counts as a stranger, so friends and people with an open request in
  // either direction stay out, as do accounts without a name.
  const strangers = [...call.world.accounts.learners.values()].filter(
    ({ record }) =>
      record.name &&
      record.id !== call.me.record.id &&
      call.world.friendships.status(call.me.record.id, record.id) === EFriendStatus.NONE,
  );
  return rows(
    call,
    strangers
      .sort((a, b) => distance(a) - distance(b))
      .slice(0, 8)
      .map(({ record }) => ({ id: record.id })),
  );
}

/** What the signed-in learner has done, for the one whom it concerns. */
function tell(call: Call, id: number, what: string, url: string) {
  // Name and picture are those of the caller, while the notification goes to the learner with the
  // given id.
  const { name, avatar } = call.me.record;
  notify(call.world, personOf(call, id), { bold: name ?? 'Somebody', text: what, image: avatar ?? '', url });
  blocksChanged(call.world, id);
}

function ask(call: Call) {
  const own = call.me.record.id;
  const { id } = personOf(call, call.whole('id')).record;
  if (id === own) throw invalid('You cannot send a friend request to yourself.');
  const status = call.world.friendships.status(own, id);
  if (status === EFriendStatus.FRIEND) throw invalid('You are friends already.');
  // Both have asked each other, so this becomes an acceptance. It works with the same call because
  // the id field names the other learner in both requests.
  if (status === EFriendStatus.RECEIVE) return accept(call);
  // A request that is still open is neither stored again nor announced again, but the sender gets
  // the same answer as the first time.
  if (status !== EFriendStatus.PENDING) {
    call.world.friendships.ask(own, id, seconds());
    tell(call, id, 'would like to be your friend.', 'tavo://relation/friend-requests/receive');
  }
  return said('Your friend request has been sent.', { receiver_id: id, status: EFriendStatus.PENDING });
}

function received(call: Call) {
  const found = call.world.friendships.between(call.me.record.id, call.whole('id'));
  // Only the receiver may answer a request, so its sender cannot accept it for the other side.
  // Once answered, the state is no longer 'asked', and a second answer is refused. The caller gets
  // the stored object itself and changes its state in place.
  if (found?.state !== 'asked' || found.to !== call.me.record.id) {
    throw notFound('This friend request does not exist any more.', ERROR_CODE.REQUEST_NOT_FOUND);
  }
  return found;
}

function accept(call: Call) {
  const request = received(call);
  // The state changes before the sender is told, so whatever the message sets off already finds
  // two friends. The link leads to request.to, the learner who has just accepted.
  request.state = 'friends';
  tell(call, request.from, 'is your friend now. Say hello!', `tavo://profile/${request.to}`);
  return said('You are friends now.', { receiver_id: request.from, status: EFriendStatus.FRIEND });
}

/**
 * Shared by cancelling and unfriending. The wanted status must hold from the caller's side, so a
 * receiver cannot cancel a request here: for them it is RECEIVE, not PENDING. The other learner's
 * blocks are marked as changed, but no notification is sent.
 */
function end(call: Call, wanted: EFriendStatus, missing: string, message: string) {
  const own = call.me.record.id;
  const id = call.whole('id');
  if (call.world.friendships.status(own, id) !== wanted) throw notFound(missing);
  call.world.friendships.drop(own, id);
  blocksChanged(call.world, id);
  return said(message, { receiver_id: id, status: EFriendStatus.NONE });
}

/**
 * The side names the person to show: 'to' for requests that the caller has sent, 'from' for those
 * received.
 */
const people = (requests: { from: number; to: number; at: number }[], side: 'from' | 'to') =>
  requests.map((request) => ({ id: request[side], at: request.at }));

export const friendRoutes: Routes = {
  'GET /v1.1/relation/friends/me': friends,
  'GET /v1.1/relation/stats/me': ({ me, world }) => ({
    friend_count: world.friendships.friendsOf(me.record.id).length,
    friend_receive_count: world.friendships.receivedBy(me.record.id).length,
    friend_sent_count: world.friendships.sentBy(me.record.id).length,
  }),
  'GET /v1.1/relation/stats/:id': (call) => statsOf(call, call.id()),
  'GET /v1.1/relation/suggest-friend': suggested,
  'GET /v1.1/relation/friend-requests/list-sent': (call) =>
    paged(call, rows(call, people(call.world.friendships.sentBy(call.me.record.id), 'to')), 20, ({ id }) => id),
  'GET /v1.1/relation/friend-requests/list-receive': (call) =>
    paged(call, rows(call, people(call.world.friendships.receivedBy(call.me.record.id), 'from')), 20, ({ id }) => id),
  'POST /v1.1/relation/friend-requests/create': ask,
  'POST /v1.1/relation/friend-requests/accept': accept,
  'POST /v1.1/relation/friend-requests/decline': (call) => {
    // A declined request stays in the store with its new state, unlike a cancelled one, which is
    // dropped. The sender gets no notification.
    const request = received(call);
    request.state = 'declined';
    blocksChanged(call.world, request.from);
    return said('The friend request has been declined.', { receiver_id: request.from, status: EFriendStatus.DECLINE });
  },
  'POST /v1.1/relation/friend-requests/cancel': (call) =>
    end(
      call,
      EFriendStatus.PENDING,
      'This friend request does not exist any more.',
      'Your friend request has been cancelled.',
    ),
  'POST /v1.1/relation/friends/unfriend': (call) =>
    end(call, EFriendStatus.FRIEND, 'You are not friends.', 'You are no longer friends.'),
  'POST /v1.1/relation/list-status-friends': (call) =>
    call.wholes('receiver_ids').map((id) => ({
      receiver_id: id,
      status: call.world.friendships.status(call.me.record.id, id),
    })),
};
