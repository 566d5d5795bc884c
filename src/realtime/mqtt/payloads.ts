import { type Filled, maybe, must } from '@/core/model/blank';
import { RaiseHandRecord } from '@/core/model/communityRoom';
import { CallingOffer, RoomMember, RoomModerator } from '@/core/model/roomRecords';
import { CommunityMember, CommunityRoom, ServerChatMessage } from '@/core/model/socialRecords';

import { MQTTTopic } from './MQTTTopic';

/** Who is in the room. An event without the list leaves it as it was. */
const MemberUpdate = { moderator: maybe(RoomModerator), members: maybe([RoomMember]), version: 0 };

/** Somebody in a group room, and what is to be said about it to those who see it. */
const Person = { user_id: must(0), message: '', room_id: '', avatar: '' };
const Member = { ...CommunityMember, ...Person };

/** The blanks of what the events bring. An event that is missing here only tells that something has changed. */
export const PAYLOADS = {
  [MQTTTopic.roomCalling]: CallingOffer,
  [MQTTTopic.memberJoin]: MemberUpdate,
  [MQTTTopic.audioStatusChanged]: MemberUpdate,
  [MQTTTopic.roomMemberKicked]: { moderator: { name: '' } },
  [MQTTTopic.roomClosed]: {
    id: must(''),
    reason: maybe({ vi: '', en: '' }),
    reason_code: '',
    /** The teacher whom the learner is asked to rate. */
    need_rate_mod: maybe({ id: 0, name: '', avatar: '' }),
  },
  /** What the teacher points at: one of the topic's questions, or its words. */
  [MQTTTopic.guideSelected]: { id: '', selection_type: '', selection_id: maybe(0) },
  [MQTTTopic.emotion]: { sender: { id: must(0) }, emotion_id: must(0) },
  [MQTTTopic.chat_message]: ServerChatMessage,
  [MQTTTopic.channelMessage]: ServerChatMessage,
  [MQTTTopic.roomCommunityCreated]: { room: must(CommunityRoom) },
  [MQTTTopic.roomCommunityStarted]: { room: must(CommunityRoom) },
  [MQTTTopic.roomCommunityClosed]: { community_room_id: must('') },
  [MQTTTopic.roomLobbyUpdated]: {
    room_id: must(''),
    speakers: maybe([CommunityMember]),
    audiences: maybe([CommunityMember]),
  },
  [MQTTTopic.roomCommunityEnd]: { community_room_id: must(''), status: 0, reason: { en: '' } },
  [MQTTTopic.inviteMemberSpeaking]: Person,
  [MQTTTopic.memberAcceptSpeaking]: Member,
  [MQTTTopic.memberRejectSpeaking]: Person,
  [MQTTTopic.memberRequestSpeaking]: { ...RaiseHandRecord, ...Person },
  [MQTTTopic.memberCancelRequestSpeaking]: Person,
  [MQTTTopic.hostRejectMember]: Person,
  [MQTTTopic.userJoined]: Member,
  [MQTTTopic.userLeft]: Person,
  [MQTTTopic.userKicked]: Person,
  [MQTTTopic.moveSpeaker]: Member,
  [MQTTTopic.hostSetRoleAdmin]: Member,
  [MQTTTopic.hostRemoveRoleAdmin]: Member,
  [MQTTTopic.cameraPermissionUpdated]: Member,
  [MQTTTopic.changeTopic]: { room_id: '', topic_id: maybe(0), topic: maybe({ id: 0 }) },
};

export type Payload<Event extends string> = Event extends keyof typeof PAYLOADS
  ? Filled<(typeof PAYLOADS)[Event]>
  : unknown;
