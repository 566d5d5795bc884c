import { type Filled, maybe, must, orNull } from './blank';
import type { FeedbackType, RoleMemberT, RoomStatusT, TypeCommunityRoomT } from './communityRoomEnums';
import { type EFavoriteStatus, EFriendStatus, type MessageType, type SaveMessageType } from './enums';

/** Another learner, as everybody may see them. */
export const PublicProfile = {
  id: must(0),
  name: '',
  avatar: '',
  country: '',
  level: 0,
  bio: '',
};
export type PublicProfile = Filled<typeof PublicProfile>;

/** Who has nothing to do with the learner. */
const status = EFriendStatus.NONE as EFriendStatus;

export const FriendRow = {
  ...PublicProfile,
  /** Some keep it to themselves. */
  level: maybe(0),
  status,
  /** Unix seconds of the request. */
  created_at: maybe(0),
};
export type FriendRow = Filled<typeof FriendRow>;

export const ModeratorRelation = {
  moderator_id: must(0),
  favorite_status: 0 as EFavoriteStatus,
  user_favorite_count: 0,
};
export type ModeratorRelation = Filled<typeof ModeratorRelation>;

export const FriendStats = {
  id: 0,
  status,
  friend_count: 0,
};
export type FriendStats = Filled<typeof FriendStats>;

export const OwnRelationStats = {
  friend_count: 0,
  friend_receive_count: 0,
  friend_sent_count: 0,
};
export type OwnRelationStats = Filled<typeof OwnRelationStats>;

export const ServerChatMessage = {
  id: '',
  nonce: '',
  sender: { id: 0, name: '', avatar: '' },
  message: '',
  message_type: 0 as MessageType,
  sent_at: 0,
  sequence: 0,
  payload: maybe({} as Record<string, unknown>),
  channel_id: maybe(''),
  room_id: maybe(''),
};
export type ServerChatMessage = Filled<typeof ServerChatMessage>;

export const ChatSummary = {
  support_channel_id: '',
  unread_count: 0,
};
export type ChatSummary = Filled<typeof ChatSummary>;

export const ChatChannel = {
  id: '',
  channel_id: '',
  channel_name: '',
  channel_avatar: maybe(''),
  /** 1 while the partner is online. */
  online_status: 0,
  last_message: maybe({ message: '', sent_at: 0 }),
};
export type ChatChannel = Filled<typeof ChatChannel>;

export const SavedNote = {
  id: must(0),
  type: 0 as SaveMessageType,
  room_id: maybe(''),
  topic_title: maybe(''),
  topic_image: maybe(''),
  moderator_name: maybe(''),
  moderator_avatar: maybe(''),
  updated_at: 0,
  contents: [{ message_id: '', content: '' }],
};
export type SavedNote = Filled<typeof SavedNote>;

/** Here a page and its cursor lie together inside the reply's `data`. */
export const SavedNotes = {
  data: [SavedNote],
  meta: { next: '' },
};
export type SavedNotes = Filled<typeof SavedNotes>;

export const InboxNotification = {
  id: must(0),
  read_at: orNull(0),
  url: '',
  image: '',
  received_at: 0,
  content: must({
    text: '',
    text_with_params: maybe(''),
    highlights: maybe([{ offset: 0, length: 0 }]),
    highlights_params: maybe([{ offset: 0, length: 0 }]),
    params: maybe([{ key: '', value: '', format: '' }]),
  }),
};
export type InboxNotification = Filled<typeof InboxNotification>;

export const Banner = {
  id: 0,
  key: '',
  position: '',
  url: '',
  /** Opens in another app, and is tried first. */
  android_url: maybe(''),
  image: { url: '', width: 0, height: 0 },
  thumb: '',
  /** Seconds before a full-screen banner shows. */
  delay: 0,
};
export type Banner = Filled<typeof Banner>;

export const ReportReason = {
  id: must(0),
  content: '',
  detail_required: false,
};
export type ReportReason = Filled<typeof ReportReason>;

export const CommunityMember = {
  user_id: must(0),
  name: '',
  avatar: '',
  country: '',
  level: 0,
  joined_at: 0,
  role: 0 as RoleMemberT,
  allow_camera: false,
};
export type CommunityMember = Filled<typeof CommunityMember>;

export const CommunityRoom = {
  id: must(''),
  topic_title: '',
  topic_id: orNull(0),
  start_at: orNull(0),
  schedule_at: orNull(0),
  end_at: orNull(0),
  allow_raise: false,
  type: 0 as TypeCommunityRoomT,
  status: 0 as RoomStatusT,
  recommend_level: 0,
  owner_id: 0,
  owner_name: '',
  owner_avatar: '',
  country: '',
  speakers: [CommunityMember],
  audiences: [CommunityMember],
  member_raise_hand: [0],
  member_count: 0,
  share_link: '',
  invite_code: '',
  sort_by: 0,
  is_subscribed: false,
  reminder_counter: 0,
  buttons: [{ action: '', is_enable: false }],
  version: 0,
};
export type CommunityRoom = Filled<typeof CommunityRoom>;

export const JoinedCommunityRoom = {
  room: CommunityRoom,
  credential: { token: '', rtc_data: { livekit: { url: '' } } },
  content: { embed: '' },
};
export type JoinedCommunityRoom = Filled<typeof JoinedCommunityRoom>;

export const FeedbackCriterion = {
  id: 0,
  type: 0 as FeedbackType,
  title: '',
};
export type FeedbackCriterion = Filled<typeof FeedbackCriterion>;
