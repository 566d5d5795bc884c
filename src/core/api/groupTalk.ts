import { isSuccess, replyTo, type Sent, v2 } from '../http';
import { type Filled, maybe, must } from '../model/blank';
import { RaiseHandRecord } from '../model/communityRoom';
import {
  type CurrentStatusTypeT,
  type FeedbackType,
  FilterTypeT,
  type TypeCommunityRoomT,
} from '../model/communityRoomEnums';
import type { Id } from '../model/Id';
import { CommunityRoom, FeedbackCriterion, JoinedCommunityRoom, PublicProfile } from '../model/socialRecords';
import { cursorParams } from './cursor';
import { path } from './path';

export interface RoomList {
  filterType?: FilterTypeT;
  limit?: number;
  /** The previous page's `next`. */
  after?: string;
}

export interface NewCommunityRoom {
  topic_title: string;
  allow_raise: boolean;
  type: TypeCommunityRoomT;
  recommend_level: number;
  password?: string;
  /** Unix seconds of a whole minute; left out for a room that starts now. */
  schedule_at?: number;
  topic_id?: Id;
}

export interface RoomFeedback {
  room_id: string;
  rate_detail: { criterion_id: number; star?: number; type: FeedbackType; text?: string; title: string }[];
}

const RoomId = { community_room_id: must('') };
type RoomId = Filled<typeof RoomId>;

const UserId = { user_id: must(0) };

interface MemberOfRoom extends RoomId {
  target_user_id: number;
}

const detail = (id: string) => v2.get(path`/community-rooms/${id}`, {}, CommunityRoom);

export const groupTalk = {
  getListRooms: ({ limit = 10, filterType = FilterTypeT.ALL, after }: RoomList) =>
    v2.get(
      '/community-rooms/list',
      { limit, filter_type: filterType, ...cursorParams(after) },
      // No list at all ends the lobby's pages; an empty one is a page.
      maybe([CommunityRoom]),
    ),
  createCommunityRoom: (fields: NewCommunityRoom) => v2.post('/community-rooms/create', fields, { id: must('') }),
  joinRoom: (fields: RoomId & { password?: string }) => v2.post('/community-rooms/join', fields, JoinedCommunityRoom),
  getCurrentCommunityRoom: () => v2.get('/community-rooms/current', {}, JoinedCommunityRoom),
  getCurrentStatus: () => v2.get('/rooms/current-status', {}, { type: 0 as CurrentStatusTypeT }),
  getDetailRoom: detail,
  getDetailCommunityRoomById: detail,
  leaveCommunityRoom: (fields: RoomId & { end_room: boolean }) => v2.post('/community-rooms/leave', fields),
  raiseHandCreate: (fields: RoomId) => v2.post('/community-rooms/raise-hands/create', fields, UserId),
  getListRaiseHandRequest: (community_room_id: string) =>
    v2.get('/community-rooms/raise-hands', { community_room_id }, [RaiseHandRecord]),
  cancelRaiseHandRequest: (community_room_id: string) =>
    v2.post('/community-rooms/raise-hands/cancel', { community_room_id }),
  rejectRaiseHandRequest: (fields: MemberOfRoom) => v2.post('/community-rooms/raise-hands/reject', fields),
  inviteUserToSpeak: (fields: MemberOfRoom) => v2.post('/community-rooms/speaking-invitations/create', fields),
  acceptInviteToSpeak: (fields: RoomId) => v2.post('/community-rooms/speaking-invitations/accept', fields),
  rejectInviteToSpeak: (fields: RoomId) => v2.post('/community-rooms/speaking-invitations/reject', fields),
  moveSpeakerToListener: (fields: MemberOfRoom) => v2.post('/community-rooms/move-speaker-to-listener', fields),
  setRoleAdmin: (fields: MemberOfRoom) => v2.post('/community-rooms/set-role-admin', fields, UserId),
  removeRoleAdmin: (fields: MemberOfRoom) => v2.post('/community-rooms/remove-role-admin', fields, UserId),
  updateCameraPermission: (fields: MemberOfRoom & { status: boolean }) =>
    v2.post('/community-rooms/update-camera-permission', fields),
  getUserInfoInRoom: (userId: Id) => v2.get(path`/users/${userId}`, {}, PublicProfile),
  kickMember: (fields: MemberOfRoom) => v2.post('/community-rooms/kick-member', fields),
  registerReminder: (community_room_id: string) =>
    v2.post('/community-rooms/reminders/create', { community_room_id }, RoomId),
  /** The reply names the room, as that of a registration does. */
  async cancelReminder(community_room_id: string): Promise<Sent<RoomId | undefined>> {
    const reply = replyTo(await v2.post('/community-rooms/reminders/cancel', { community_room_id }));
    return (isSuccess(reply) ? { ...reply, data: { community_room_id } } : reply) as never;
  },
  changeTopic: ({ communityRoomId, topicId }: { communityRoomId: string; topicId?: number | null }) =>
    v2.post('/community-rooms/change-topic', { community_room_id: communityRoomId, topic_id: topicId }),
  createFeedback: (feedback: RoomFeedback) => v2.post('/feedbacks/create', feedback),
  getFeedbacks: (group = 'community_room') => v2.get('/feedbacks/criterions', { group }, [FeedbackCriterion]),
  checkNeedShowFeedback: (community_room_id: string) =>
    v2.get(
      path`/community-rooms/need-rating-room/${community_room_id}`,
      { community_room_id },
      { need_rating: false, room_id: maybe('') },
    ),
};
