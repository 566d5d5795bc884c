import { api } from '../../api';
import { accepted } from '../../http';
import { RoleMemberT } from '../../model/communityRoomEnums';
import type { Id } from '../../model/Id';
import type { CommunityRoom } from '../../model/socialRecords';
import { sendOnce } from '../../sendOnce';
import { asyncAction } from '../asyncAction';
import { findOwnRoom } from './findOwnRoom';
import { has, inRoom } from './inRoom';

interface Member {
  communityRoomId: string;
  targetUserId: number;
}

const memberOfRoom = ({ communityRoomId, targetUserId }: Member) => ({
  community_room_id: communityRoomId,
  target_user_id: targetUserId,
});

/** Those who ask or are asked to speak come under another name. */
const speakerOfRoom = ({ communityRoomId, userId }: { communityRoomId: string; userId: number }) =>
  memberOfRoom({ communityRoomId, targetUserId: userId });

export const getListRoomsAction = asyncAction('groupTalk/listRooms', api.groupTalk.getListRooms);
export const createCommunityRoomAction = asyncAction(
  'groupTalk/createRoom',
  sendOnce(api.groupTalk.createCommunityRoom, async (wanted) => {
    const data = await findOwnRoom(wanted);
    return data && { error_code: 0, data };
  }),
);
export const joinRoomAction = asyncAction(
  'groupTalk/joinRoom',
  ({ roomId, password }: { roomId: string; password?: string }) =>
    api.groupTalk.joinRoom({ community_room_id: roomId, password }),
);
export const getCurrentCommunityRoomAction = asyncAction(
  'groupTalk/getCurrentCommunityRoom',
  api.groupTalk.getCurrentCommunityRoom,
);
export const leaveCommunityRoomAction = asyncAction(
  'groupTalk/leaveCommunityRoom',
  ({ communityRoomId, endRoom = false }: { communityRoomId: string; endRoom?: boolean }) =>
    api.groupTalk.leaveCommunityRoom({ community_room_id: communityRoomId, end_room: endRoom }),
);

const ownId = (getState: () => unknown) => (getState() as { USER: { current?: { id: number } } }).USER.current?.id ?? 0;

export const raiseHandCreateAction = asyncAction(
  'groupTalk/raiseHandCreate',
  (community_room_id: string, { getState }) => {
    const user_id = ownId(getState);
    const isUp = ({ member_raise_hand }: CommunityRoom) => member_raise_hand.includes(user_id);
    return inRoom(api.groupTalk.raiseHandCreate({ community_room_id }), community_room_id, isUp, { user_id });
  },
);
export const getListRaiseHandRequestAction = asyncAction(
  'groupTalk/getListRaiseHandRequest',
  api.groupTalk.getListRaiseHandRequest,
);
export const rejectRaiseHandRequestAction = asyncAction(
  'groupTalk/rejectRaiseHandRequest',
  (speaker: Parameters<typeof speakerOfRoom>[0]) =>
    inRoom(
      api.groupTalk.rejectRaiseHandRequest(speakerOfRoom(speaker)),
      speaker.communityRoomId,
      ({ member_raise_hand }) => !member_raise_hand.includes(speaker.userId),
    ),
);
export const inviteUserToSpeakAction = asyncAction(
  'groupTalk/inviteUserToSpeak',
  (speaker: Parameters<typeof speakerOfRoom>[0]) =>
    inRoom(api.groupTalk.inviteUserToSpeak(speakerOfRoom(speaker)), speaker.communityRoomId, ({ speakers }) =>
      has(speakers, speaker.userId),
    ),
);
export const acceptInviteToSpeakAction = asyncAction(
  'groupTalk/acceptInviteToSpeak',
  (community_room_id: string, { getState }) =>
    inRoom(api.groupTalk.acceptInviteToSpeak({ community_room_id }), community_room_id, ({ speakers }) =>
      has(speakers, ownId(getState)),
    ),
);
export const rejectInviteToSpeakAction = asyncAction('groupTalk/rejectInviteToSpeak', (community_room_id: string) =>
  api.groupTalk.rejectInviteToSpeak({ community_room_id }),
);

export const moveSpeakerToListenerAction = asyncAction('groupTalk/moveSpeakerToListener', (member: Member) =>
  inRoom(api.groupTalk.moveSpeakerToListener(memberOfRoom(member)), member.communityRoomId, ({ audiences }) =>
    has(audiences, member.targetUserId),
  ),
);

const withRole = (send: typeof api.groupTalk.setRoleAdmin, role: RoleMemberT) => (member: Member) => {
  const { communityRoomId, targetUserId: user_id } = member;
  const isIt = ({ speakers }: CommunityRoom) => speakers.find((known) => known.user_id === user_id)?.role === role;
  return inRoom(send(memberOfRoom(member)), communityRoomId, isIt, { user_id });
};

export const setRoleAdminAction = asyncAction(
  'groupTalk/setRoleAdmin',
  withRole(api.groupTalk.setRoleAdmin, RoleMemberT.ADMIN),
);
export const removeRoleAdminAction = asyncAction(
  'groupTalk/removeRoleAdmin',
  withRole(api.groupTalk.removeRoleAdmin, RoleMemberT.USER),
);
export const updateCameraPermissionAction = asyncAction(
  'groupTalk/updateCameraPermission',
  ({ status, ...member }: Member & { status: boolean }) =>
    inRoom(
      api.groupTalk.updateCameraPermission({ ...memberOfRoom(member), status }),
      member.communityRoomId,
      ({ speakers }) => speakers.find(({ user_id }) => user_id === member.targetUserId)?.allow_camera === status,
    ),
);
export const kickMemberAction = asyncAction('groupTalk/kickMember', (member: Member) =>
  inRoom(
    api.groupTalk.kickMember(memberOfRoom(member)),
    member.communityRoomId,
    ({ speakers, audiences }) => !has([...speakers, ...audiences], member.targetUserId),
  ),
);

const withReminder = (send: typeof api.groupTalk.registerReminder, isWanted: boolean) => (community_room_id: string) =>
  inRoom(send(community_room_id), community_room_id, ({ is_subscribed }) => is_subscribed === isWanted, {
    community_room_id,
  });

export const registerReminderAction = asyncAction(
  'groupTalk/registerReminder',
  withReminder(api.groupTalk.registerReminder, true),
);
export const cancelReminderAction = asyncAction(
  'groupTalk/cancelReminder',
  withReminder(api.groupTalk.cancelReminder, false),
);
export const changeTopicAction = asyncAction(
  'groupTalk/changeTopic',
  (choice: Parameters<typeof api.groupTalk.changeTopic>[0]) =>
    inRoom(
      api.groupTalk.changeTopic(choice),
      choice.communityRoomId,
      ({ topic_id }) => (topic_id ?? 0) === (choice.topicId ?? 0),
    ),
);
export const getTopicDetailAction = asyncAction('groupTalk/getTopicDetail', (id: Id) => api.topics.getTopicDetail(id));
export const createFeedbackAction = asyncAction(
  'groupTalk/createFeedback',
  sendOnce(
    api.groupTalk.createFeedback,
    async ({ room_id }) => {
      const asked = accepted(await api.groupTalk.checkNeedShowFeedback(room_id));
      return asked && !asked.need_rating ? { error_code: 0, data: undefined } : undefined;
    },
    // A room is rated once, whatever was changed between two tries.
    ({ room_id }) => room_id,
  ),
);
export const checkNeedShowFeedbackAction = asyncAction(
  'groupTalk/checkNeedShowFeedback',
  api.groupTalk.checkNeedShowFeedback,
);
