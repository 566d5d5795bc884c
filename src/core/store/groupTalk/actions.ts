import { api } from '../../api';
import type { NewCommunityRoom } from '../../api/groupTalk';
import { accepted, Declined, expectSuccess, type Success } from '../../http';
import { RoleMemberT } from '../../model/communityRoomEnums';
import type { Id } from '../../model/Id';
import { write } from '../../write';
import { asyncAction, type Store } from '../asyncAction';
import { findOwnRoom } from './findOwnRoom';
import { has, inRoom } from './inRoom';

interface Member {
  communityRoomId: string;
  targetUserId: number;
}

/** Those who ask or are asked to speak come under another name. */
interface Speaker {
  communityRoomId: string;
  userId: number;
}

const memberOfRoom = ({ communityRoomId, targetUserId }: Member) => ({
  community_room_id: communityRoomId,
  target_user_id: targetUserId,
});

const speakerOfRoom = ({ communityRoomId, userId }: Speaker) => memberOfRoom({ communityRoomId, targetUserId: userId });

/** A yes without the room leads nowhere: it is as good as a no. */
function withRoom<Room>({ data, message, ...reply }: Success<Room | undefined>): Success<Room> {
  if (!data) throw new Declined(message ?? '');
  return { ...reply, message, data };
}

const createRoom = write(api.groupTalk.createCommunityRoom, { findFirst: findOwnRoom });
// Without an answer `grouptalk/entrance` finds out whether the learner is inside, or has them leave later.
const joinRoom = write(api.groupTalk.joinRoom, 'tell');
export const leaveRoom = write(api.groupTalk.leaveCommunityRoom, 'tell');

export const getListRoomsAction = asyncAction('groupTalk/listRooms', api.groupTalk.getListRooms);
export const createCommunityRoomAction = asyncAction('groupTalk/createRoom', async (room: NewCommunityRoom) =>
  withRoom(await createRoom(room)),
);
export const joinRoomAction = asyncAction(
  'groupTalk/joinRoom',
  async ({ roomId, password }: { roomId: string; password?: string }) =>
    withRoom(await joinRoom({ community_room_id: roomId, password })),
);
export const getCurrentCommunityRoomAction = asyncAction(
  'groupTalk/getCurrentCommunityRoom',
  api.groupTalk.getCurrentCommunityRoom,
);
export const leaveCommunityRoomAction = asyncAction(
  'groupTalk/leaveCommunityRoom',
  ({ communityRoomId, endRoom = false }: { communityRoomId: string; endRoom?: boolean }) =>
    leaveRoom({ community_room_id: communityRoomId, end_room: endRoom }),
);

const ownId = ({ getState }: Store) => (getState() as { USER: { current?: { id: number } } }).USER.current?.id ?? 0;

export const raiseHandCreateAction = asyncAction(
  'groupTalk/raiseHandCreate',
  inRoom(
    (community_room_id: string, _store: Store) => api.groupTalk.raiseHandCreate({ community_room_id }),
    ({ member_raise_hand }, _id, store) => {
      const user_id = ownId(store);
      return member_raise_hand.includes(user_id) && { user_id };
    },
  ),
);
export const getListRaiseHandRequestAction = asyncAction(
  'groupTalk/getListRaiseHandRequest',
  async (id: string) => expectSuccess(await api.groupTalk.getListRaiseHandRequest(id)).data,
);
export const rejectRaiseHandRequestAction = asyncAction(
  'groupTalk/rejectRaiseHandRequest',
  inRoom(
    (speaker: Speaker) => api.groupTalk.rejectRaiseHandRequest(speakerOfRoom(speaker)),
    ({ member_raise_hand }, { userId }) => !member_raise_hand.includes(userId),
  ),
);
// The room tells only of who speaks already. Who is asked twice has one question to answer.
const invite = write(api.groupTalk.inviteUserToSpeak, 'repeat');
export const inviteUserToSpeakAction = asyncAction(
  'groupTalk/inviteUserToSpeak',
  inRoom(
    (speaker: Speaker) => invite(speakerOfRoom(speaker)),
    ({ speakers }, { userId }) => has(speakers, userId),
  ),
);
export const acceptInviteToSpeakAction = asyncAction(
  'groupTalk/acceptInviteToSpeak',
  inRoom(
    (community_room_id: string, _store: Store) => api.groupTalk.acceptInviteToSpeak({ community_room_id }),
    ({ speakers }, _id, store) => has(speakers, ownId(store)),
  ),
);
export const rejectInviteToSpeakAction = asyncAction('groupTalk/rejectInviteToSpeak', (community_room_id: string) =>
  api.groupTalk.rejectInviteToSpeak({ community_room_id }),
);

export const moveSpeakerToListenerAction = asyncAction(
  'groupTalk/moveSpeakerToListener',
  inRoom(
    (member: Member) => api.groupTalk.moveSpeakerToListener(memberOfRoom(member)),
    ({ audiences }, { targetUserId }) => has(audiences, targetUserId),
  ),
);

const giveRole = (send: typeof api.groupTalk.setRoleAdmin, role: RoleMemberT) =>
  inRoom(
    (member: Member) => send(memberOfRoom(member)),
    ({ speakers }, { targetUserId: user_id }) =>
      speakers.find((known) => known.user_id === user_id)?.role === role && { user_id },
  );

export const setRoleAdminAction = asyncAction(
  'groupTalk/setRoleAdmin',
  giveRole(api.groupTalk.setRoleAdmin, RoleMemberT.ADMIN),
);
export const removeRoleAdminAction = asyncAction(
  'groupTalk/removeRoleAdmin',
  giveRole(api.groupTalk.removeRoleAdmin, RoleMemberT.USER),
);
export const updateCameraPermissionAction = asyncAction(
  'groupTalk/updateCameraPermission',
  inRoom(
    ({ status, ...member }: Member & { status: boolean }) =>
      api.groupTalk.updateCameraPermission({ ...memberOfRoom(member), status }),
    ({ speakers }, { targetUserId, status }) =>
      speakers.find(({ user_id }) => user_id === targetUserId)?.allow_camera === status,
  ),
);
export const kickMemberAction = asyncAction(
  'groupTalk/kickMember',
  inRoom(
    (member: Member) => api.groupTalk.kickMember(memberOfRoom(member)),
    ({ speakers, audiences }, { targetUserId }) => !has([...speakers, ...audiences], targetUserId),
  ),
);

const setReminder = (send: typeof api.groupTalk.registerReminder, isWanted: boolean) =>
  inRoom(send, ({ is_subscribed }, community_room_id) => is_subscribed === isWanted && { community_room_id });

export const registerReminderAction = asyncAction(
  'groupTalk/registerReminder',
  setReminder(api.groupTalk.registerReminder, true),
);
export const cancelReminderAction = asyncAction(
  'groupTalk/cancelReminder',
  setReminder(api.groupTalk.cancelReminder, false),
);
export const changeTopicAction = asyncAction(
  'groupTalk/changeTopic',
  inRoom(api.groupTalk.changeTopic, ({ topic_id }, { topicId }) => (topic_id ?? 0) === (topicId ?? 0)),
);
export const getTopicDetailAction = asyncAction('groupTalk/getTopicDetail', (id: Id) => api.topics.getTopicDetail(id));
export const createFeedbackAction = asyncAction(
  'groupTalk/createFeedback',
  write(api.groupTalk.createFeedback, {
    async findFirst({ room_id }) {
      const asked = accepted(await api.groupTalk.checkNeedShowFeedback(room_id));
      return asked && !asked.need_rating;
    },
    // A room is rated once, whatever was changed between two tries.
    keyOf: ({ room_id }) => room_id,
  }),
);
export const checkNeedShowFeedbackAction = asyncAction(
  'groupTalk/checkNeedShowFeedback',
  api.groupTalk.checkNeedShowFeedback,
);
