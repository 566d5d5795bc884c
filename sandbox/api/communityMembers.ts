import { RoleMemberT } from '../../src/core/model/communityRoomEnums.ts';
import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { Call } from '../http/call.ts';
import { Refusal } from '../http/refusal.ts';
import { said } from '../http/reply.ts';
import type { Routes } from '../http/routes.ts';
import type { GroupRoom } from '../world/communityRoom.ts';
import { roomOf } from './communityRooms.ts';

function inside(call: Call) {
  const room = roomOf(call);
  const member = call.world.communityRooms.member(room, call.me.record.id);
  if (!member) throw new Refusal('You are not in this room.', ERROR_CODE.USER_NOT_IN_ROOM);
  return { room, member };
}

/** What only the host and the admins may do, with the member whom it concerns. */
function asHost(call: Call) {
  const { room, member } = inside(call);
  if (member.role === RoleMemberT.USER) {
    throw new Refusal('Only the host and the admins can do this.', ERROR_CODE.COMMUNITY_ROOM_INVALID_HOST);
  }
  const target = call.world.communityRooms.member(room, call.whole('target_user_id'));
  if (!target) throw new Refusal('This person is not in the room.', ERROR_CODE.COMMUNITY_ROOM_INVALID_MEMBER);
  if (target.user_id === room.owner_id)
    throw new Refusal('Nobody can do this to the host.', ERROR_CODE.COMMUNITY_ROOM_INVALID_HOST);
  return { room, target };
}

function raiseHand(call: Call) {
  const { room, member } = inside(call);
  if (!room.allow_raise)
    throw new Refusal('Nobody can raise a hand here.', ERROR_CODE.COMMUNITY_ROOM_ROOM_NOT_ALLOW_RAISE_HAND);
  if (room.speakers.includes(member)) {
    throw new Refusal('You can speak already.', ERROR_CODE.COMMUNITY_ROOM_INVALID_REQUEST_RAISE_HAND);
  }
  const { user_id, name, avatar, level } = member;
  // An invitation is soon gone: whoever has missed it asks again.
  const raised = room.hands.find((hand) => hand.user_id === user_id);
  const hand = raised ?? { id: call.world.newId(), user_id, community_room_id: room.id, name, avatar, level };
  if (!raised) room.hands.push(hand);
  call.world.communityRooms.tell(room, 'member_request_speaking', { ...hand, message: `${name} would like to speak.` });
  return said(raised ? 'Your hand is still up.' : 'Your hand is up.', { user_id });
}

function lowerHand(call: Call, room: GroupRoom, userId: number, event: string, message: string) {
  room.hands = room.hands.filter(({ user_id }) => user_id !== userId);
  call.world.communityRooms.tell(room, event, { user_id: userId, message });
}

function invite(call: Call) {
  const { room, target } = asHost(call);
  if (room.speakers.includes(target)) {
    throw new Refusal(`${target.name} can speak already.`, ERROR_CODE.COMMUNITY_ROOM_INVALID_MEMBER);
  }
  room.invited.add(target.user_id);
  const { name, avatar } = call.me.record;
  call.world.communityRooms.tell(room, 'invite_member_speaking', {
    user_id: target.user_id,
    avatar,
    message: `${name} invites you to speak.`,
  });
  return said('Your invitation has been sent.');
}

function answerInvitation(call: Call, accepts: boolean) {
  const { room, member } = inside(call);
  if (!room.invited.delete(member.user_id)) {
    throw new Refusal('This invitation has ended.', ERROR_CODE.COMMUNITY_ROOM_INVALID_MEMBER);
  }
  if (!accepts) {
    lowerHand(call, room, member.user_id, 'member_reject_speaking', `${member.name}: "I would rather listen."`);
    return;
  }
  call.world.communityRooms.seat(room, member, true);
  call.world.communityRooms.tell(room, 'member_accept_speaking', { ...member, message: 'You can speak now.' });
}

function moveToListeners(call: Call) {
  const { room, target } = asHost(call);
  Object.assign(target, { role: RoleMemberT.USER, allow_camera: false });
  call.world.communityRooms.seat(room, target, false);
  call.world.communityRooms.tell(room, 'move_speaker', { ...target, message: 'You are listening now.' });
}

const setAdmin = (isAdmin: boolean) => (call: Call) => {
  const { room, target } = asHost(call);
  if (call.me.record.id !== room.owner_id)
    throw new Refusal('Only the host can do this.', ERROR_CODE.COMMUNITY_ROOM_INVALID_HOST);
  target.role = isAdmin ? RoleMemberT.ADMIN : RoleMemberT.USER;
  call.world.communityRooms.seat(room, target, true);
  const message = isAdmin ? 'You are an admin now.' : 'You are no longer an admin.';
  call.world.communityRooms.tell(room, isAdmin ? 'host_set_role_admin' : 'host_remove_role_admin', {
    ...target,
    message,
  });
  return { user_id: target.user_id };
};

function allowCamera(call: Call) {
  const { room, target } = asHost(call);
  target.allow_camera = call.body.status === true;
  const message = target.allow_camera ? 'You can turn your camera on.' : 'Your camera is off.';
  call.world.communityRooms.tell(room, 'camera_permission_updated', { ...target, message });
}

function kick(call: Call) {
  const { room, target } = asHost(call);
  room.kicked.add(target.user_id);
  call.world.communityRooms.remove(room, target.user_id);
  call.world.communityRooms.tell(room, 'user_kicked', { user_id: target.user_id });
}

/** Raised hands, invitations to speak, and what the host and the admins decide about the others. */
export const communityMemberRoutes: Routes = {
  'GET /v1.2/community-rooms/raise-hands': (call) =>
    call.world.communityRooms.get(call.query.community_room_id ?? '').hands,
  'POST /v1.2/community-rooms/raise-hands/create': raiseHand,
  'POST /v1.2/community-rooms/raise-hands/cancel': (call) => {
    const { room, member } = inside(call);
    lowerHand(call, room, member.user_id, 'member_cancel_request_speaking', `${member.name} has lowered the hand.`);
  },
  'POST /v1.2/community-rooms/raise-hands/reject': (call) => {
    const { room, target } = asHost(call);
    lowerHand(call, room, target.user_id, 'host_reject_member', 'Please wait a little before you speak.');
  },
  'POST /v1.2/community-rooms/speaking-invitations/create': invite,
  'POST /v1.2/community-rooms/speaking-invitations/accept': (call) => answerInvitation(call, true),
  'POST /v1.2/community-rooms/speaking-invitations/reject': (call) => answerInvitation(call, false),
  'POST /v1.2/community-rooms/move-speaker-to-listener': moveToListeners,
  'POST /v1.2/community-rooms/set-role-admin': setAdmin(true),
  'POST /v1.2/community-rooms/remove-role-admin': setAdmin(false),
  'POST /v1.2/community-rooms/update-camera-permission': allowCamera,
  'POST /v1.2/community-rooms/kick-member': kick,
};
