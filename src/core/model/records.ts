import { type Filled, maybe, must, orNull } from './blank';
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

declare const refused: unique symbol;
/** What nobody has looked at may be a refusal: `isSuccess` tells, `expectSuccess` and its neighbours raise it. */
type Refused = { [refused]: never };

/** Every reply of the service. A success status can still carry a code other than 0. */
export interface Envelope<T> {
  error_code: number;
  message?: string;
  data: T | Refused;
  /** `next` is the query text of the following page; absent or empty on the last one. */
  meta?: { next?: string };
}

export interface Success<T> extends Envelope<T> {
  error_code: 0;
  data: T;
}

export const Tokens = {
  access_token: must(''),
  refresh_token: must(''),
};
export type Tokens = Filled<typeof Tokens>;

/** Pages that the service adds to the profile menu. */
export const MenuItem = {
  name: '',
  children: [{ name: '', embed_url: '' }],
};
export type MenuItem = Filled<typeof MenuItem>;

/** A goal that learners choose when they sign up. */
export const Goal = {
  id: 0,
  code: '',
  title: '',
  description: '',
  icon: '',
};
export type Goal = Filled<typeof Goal>;

export const UserRecord = {
  id: must(0),
  name: orNull(''),
  full_name: orNull(''),
  bio: orNull(''),
  avatar: orNull(''),
  phone: orNull(''),
  email: orNull(''),
  /** "yyyy-MM-dd" */
  birthday: orNull(''),
  /** 0 male, 1 female, 2 other */
  gender: orNull(0),
  /** Two capital letters. */
  country: orNull(''),
  nationality: orNull(''),
  lang: maybe(orNull('')),
  level: 0 as UserLevel | number,
  temp_level: orNull(0 as UserTempLevel),
  audience_type: orNull(0),
  preference_hashtags: [Goal],
  tutorial_flow: 0 as TutorialFlow,
  default_tab: 0 as DefaultTab,
  default_tab_roadmap: orNull(0 as DefaultTab),
  paid_session_count: 0,
  room_talk_count: 0,
  room_listen_count: 0,
  newest_rating_score: orNull(0),
  referral_code: '',
  feature_flag_create_community_room: 0 as FeatureFlagCreateCommunityRoom,
  menu: [MenuItem],
};
export type UserRecord = Filled<typeof UserRecord>;

/** What the service still has to ask of the learner. */
export const MissingInformation = ['' as UserInformationRequire];
export type MissingInformation = Filled<typeof MissingInformation>;

export const RegionInfo = {
  /** "1" for a network outside Vietnam, "0" inside. */
  is_global: '' as '0' | '1',
};
export type RegionInfo = Filled<typeof RegionInfo>;

export const ConfigurationItem = {
  /** Absent means Vietnam. */
  country: maybe(orNull('')),
  key: '',
  value: '',
};
export type ConfigurationItem = Filled<typeof ConfigurationItem>;

export const Country = {
  code: must(''),
  name: '',
  /** Calling code, as "+84". */
  phone: '',
  emoji: '',
};
export type Country = Filled<typeof Country>;

export const Level = {
  id: must(0),
  name: '',
  topic_name: '',
  /** -2 marks a level that no lesson has placed yet. */
  topic_level: 0,
};
export type Level = Filled<typeof Level>;

export const Sticker = {
  id: 0,
  image_url: '',
};
export type Sticker = Filled<typeof Sticker>;

export const StickerPackage = {
  name: '',
  image_url: '',
  emotions: [Sticker],
};
export type StickerPackage = Filled<typeof StickerPackage>;

export const Audience = {
  id: 0,
  name: '',
  group_icon: '',
};
export type Audience = Filled<typeof Audience>;

export const NotificationStats = {
  unread_count: 0,
  unread_popup_count: 0,
};
export type NotificationStats = Filled<typeof NotificationStats>;
