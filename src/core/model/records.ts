/** Records that the service and the app exchange. Types only. */
import type {
  DefaultTab,
  FeatureFlagCreateCommunityRoom,
  TutorialFlow,
  UserInformationRequire,
  UserLevel,
  UserTempLevel,
} from './enums';

export type * from './afterLessonRecords';
export type * from './moderatorRecords';
export type * from './paymentRecords';
export type * from './quizRecords';
export type * from './roadmapRecords';
export type * from './socialRecords';
export type * from './topicRecords';

/** Every reply of the service. A success status can still carry a code other than 0. */
export interface Envelope<T> {
  error_code: number;
  message?: string;
  data: T;
  /** `next` is the query text of the following page; absent or empty on the last one. */
  meta?: { next?: string };
}

export interface Tokens {
  access_token: string;
  refresh_token: string;
}

export interface UserRecord {
  id: number;
  name: string | null;
  full_name: string | null;
  bio: string | null;
  avatar: string | null;
  phone: string | null;
  email: string | null;
  /** "yyyy-MM-dd" */
  birthday: string | null;
  /** 0 male, 1 female, 2 other */
  gender: number | null;
  /** Two capital letters. */
  country: string | null;
  nationality: string | null;
  lang?: string | null;
  level: UserLevel | number;
  temp_level: UserTempLevel | null;
  audience_type: number | null;
  preference_hashtags: Goal[];
  tutorial_flow: TutorialFlow;
  default_tab: DefaultTab;
  default_tab_roadmap: DefaultTab | null;
  paid_session_count: number;
  room_talk_count: number;
  room_listen_count: number;
  newest_rating_score: number | null;
  referral_code: string;
  feature_flag_create_community_room: FeatureFlagCreateCommunityRoom;
  menu: MenuItem[];
}

/** Pages that the service adds to the profile menu. */
export interface MenuItem {
  name: string;
  children: { name: string; embed_url: string }[];
}

/** A goal that learners choose when they sign up. */
export interface Goal {
  id: number;
  code: string;
  title: string;
  description: string;
  icon: string;
}

export type MissingInformation = UserInformationRequire[];

export interface RegionInfo {
  /** "1" for a network outside Vietnam, "0" inside. */
  is_global: '0' | '1';
}

export interface ConfigurationItem {
  /** Absent means Vietnam. */
  country?: string | null;
  key: string;
  value: string;
}

export interface Country {
  code: string;
  name: string;
  /** Calling code, as "+84". */
  phone: string;
  emoji: string;
}

export interface Level {
  id: number;
  name: string;
  topic_name: string;
  /** -2 marks a level that no lesson has placed yet. */
  topic_level: number;
}

export interface Sticker {
  id: number;
  image_url: string;
}

export interface StickerPackage {
  name: string;
  image_url: string;
  emotions: Sticker[];
}

export interface Audience {
  id: number;
  name: string;
  group_icon: string;
}

export interface NotificationStats {
  unread_count: number;
  unread_popup_count: number;
}
