import type { FeedbackType, RoleMemberT, RoomStatusT, TypeCommunityRoomT } from './communityRoomEnums';
import type { EFavoriteStatus, EFriendStatus, MessageType, SaveMessageType } from './enums';

/** Another learner, as everybody may see them. */
export interface PublicProfile {
  id: number;
  name: string;
  avatar: string;
  country: string;
  level: number;
  bio: string;
}

export interface FriendRow extends PublicProfile {
  status: EFriendStatus;
  /** Unix seconds of the request. */
  created_at?: number;
}

export interface ModeratorRelation {
  moderator_id: number;
  favorite_status: EFavoriteStatus;
  user_favorite_count: number;
}

export interface FriendStats {
  id: number;
  status: EFriendStatus;
  friend_count: number;
}

export interface OwnRelationStats {
  friend_count: number;
  friend_receive_count: number;
  friend_sent_count: number;
}

export interface ServerChatMessage {
  id: string;
  nonce: string;
  sender: { id: number; name: string; avatar: string };
  message: string;
  message_type: MessageType;
  sent_at: number;
  sequence: number;
  payload?: Record<string, unknown>;
  channel_id?: string;
  room_id?: string;
}

export interface ChatSummary {
  support_channel_id: string;
  unread_count: number;
}

export interface ChatChannel {
  id: string;
  channel_id: string;
  channel_name: string;
  channel_avatar?: string;
  /** 1 while the partner is online. */
  online_status: number;
  last_message?: { message: string; sent_at: number };
}

export interface SavedNote {
  id: number;
  type: SaveMessageType;
  room_id?: string;
  topic_title?: string;
  topic_image?: string;
  moderator_name?: string;
  moderator_avatar?: string;
  updated_at: number;
  contents: { message_id: string; content: string }[];
}

export interface InboxNotification {
  id: number;
  read_at: number | null;
  url: string;
  image: string;
  received_at: number;
  content: {
    text: string;
    text_with_params?: string;
    highlights?: { offset: number; length: number }[];
    highlights_params?: { offset: number; length: number }[];
    params?: { key: string; value: string; format: string }[];
  };
}

export interface Banner {
  id: number;
  key: string;
  position: string;
  url: string;
  image: { url: string; width: number; height: number };
  thumb: string;
  /** Seconds before a full-screen banner shows. */
  delay: number;
}

export interface ReportReason {
  id: number;
  content: string;
  detail_required: boolean;
}

export interface CommunityMember {
  user_id: number;
  name: string;
  avatar: string;
  country: string;
  level: number;
  joined_at: number;
  role: RoleMemberT;
  allow_camera: boolean;
}

export interface CommunityRoom {
  id: string;
  topic_title: string;
  topic_id: number | null;
  start_at: number | null;
  schedule_at: number | null;
  end_at: number | null;
  allow_raise: boolean;
  type: TypeCommunityRoomT;
  status: RoomStatusT;
  recommend_level: number;
  owner_id: number;
  owner_name: string;
  owner_avatar: string;
  country: string;
  speakers: CommunityMember[];
  audiences: CommunityMember[];
  member_raise_hand: number[];
  member_count: number;
  share_link: string;
  invite_code: string;
  sort_by: number;
  is_subscribed: boolean;
  reminder_counter: number;
  buttons: { action: string; is_enable: boolean }[];
  version: number;
}

export interface JoinedCommunityRoom {
  room: CommunityRoom;
  credential: { token: string; rtc_data: { livekit: { url: string } } };
  content: { embed: string };
}

export interface FeedbackCriterion {
  id: number;
  type: FeedbackType;
  title: string;
}
