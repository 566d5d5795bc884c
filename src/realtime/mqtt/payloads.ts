import { type Filled, maybe, must } from '@/core/model/blank';
import { CallingOffer, RoomMember, RoomModerator } from '@/core/model/roomRecords';
import { CommunityMember, CommunityRoom, ServerChatMessage } from '@/core/model/socialRecords';

import { MQTTTopic } from './MQTTTopic';

/** Who is in the room. An event without the list leaves it as it was. */
const MemberUpdate = { moderator: maybe(RoomModerator), members: maybe([RoomMember]), version: 0 };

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
  [MQTTTopic.roomCommunityClosed]: { community_room_id: must('') },
  [MQTTTopic.roomCommunityCreated]: { room: must(CommunityRoom) },
  [MQTTTopic.roomCommunityStarted]: { room: must(CommunityRoom) },
  /** Who is in one of the lobby's rooms. */
  [MQTTTopic.roomLobbyUpdated]: {
    room_id: must(''),
    speakers: maybe([CommunityMember]),
    audiences: maybe([CommunityMember]),
  },
};

export type Payload<Event extends string> = Event extends keyof typeof PAYLOADS
  ? Filled<(typeof PAYLOADS)[Event]>
  : unknown;
