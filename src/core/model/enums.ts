/**
 * Codes that the service and the app exchange. A value outside its table reaches the reader unchanged and counts as
 * none of the members. This file imports nothing, so the local service can load it too.
 */

type Values<T> = T[keyof T];

/** The learner's path: region and stage. */
export const TutorialFlow = {
  TRIAL_VIETNAM: 1,
  TRIAL_GLOBAL: 2,
  MAIN_GLOBAL: 3,
  MAIN_VIETNAM: 4,
  GETTING_STARTED_GLOBAL: 5,
  GETTING_STARTED_VN: 6,
} as const;
export type TutorialFlow = Values<typeof TutorialFlow>;

/** TEST means "not placed yet"; it is not UNQUALIFIED. */
export const UserLevel = {
  TEST: -2,
  UNQUALIFIED: -1,
  BEGINNER: 2001,
  ELEMENTARY: 2201,
  UPPER_ELEMENTARY: 2301,
  PREINTERMEDIATE: 2401,
  LOWERINTERMEDIATE: 2601,
  INTERMEDIATE: 2801,
  UPPERINTERMEDIATE: 3001,
  PREADVANCED: 3201,
  ADVANCED: 3401,
  MASTERY: 3601,
  KID_STARTER: 5001,
  KID_UPPER_STARTER: 5201,
  KID_MOVER: 5401,
  KID_UPPERMOVER: 5601,
  KID_FLYER: 5801,
  KID_UPPERFLYER: 6001,
  KID_ADVANCED: 6201,
  OLD_BEGINNER: 0,
  OLD_ELEMENTARY: 50,
  OLD_PREINTERMEDIATE: 100,
  OLD_INTERMEDIATE: 200,
  OLD_ADVANCED: 300,
  OLD_KID_JUNIOR: 1000,
  OLD_KID_SENIOR: 1100,
} as const;
export type UserLevel = Values<typeof UserLevel>;

/** The learner's own estimate. */
export const UserTempLevel = {
  BASIC: 1,
  MEDIUM: 2,
  ADVANCED: 3,
} as const;
export type UserTempLevel = Values<typeof UserTempLevel>;

/** Who the learner is. The service may offer others. */
export const UserAudienceType = {
  PARENT: 10000,
  WORKER: 15000,
  OTHER: 16000,
} as const;

export const DefaultTab = {
  MAIN: 1,
  COMMUNITY: 2,
  ROADMAP_LEVEL: 3,
  ROADMAP_DETAIL: 4,
} as const;
export type DefaultTab = Values<typeof DefaultTab>;

export const UserInformationRequire = {
  NAME: 'name',
  AUDIENCE_TYPE: 'audience_type',
  TEMP_LEVEL: 'temp_level',
  PHONE_VERIFICATION: 'phone_verification',
  NATIONALITY: 'nationality',
  PREFERENCE_HASHTAGS: 'preference_hashtags',
} as const;
export type UserInformationRequire = Values<typeof UserInformationRequire>;

export const MenuItemID = {
  COURSE: 1,
  JOB_COURSE: 2,
  GET_STARTED: 3,
} as const;
export type MenuItemID = Values<typeof MenuItemID>;

export const FeatureFlagCreateCommunityRoom = {
  DISABLED: 0,
  WITHOUT_TOPIC: 1,
  WITH_TOPIC: 2,
} as const;
export type FeatureFlagCreateCommunityRoom = Values<typeof FeatureFlagCreateCommunityRoom>;

export const TopicType = {
  DEBATE: 1,
  DISCUSSION: 2,
  IELTS: 3,
  SLIDE: 4,
  REVIEW: 5,
} as const;
export type TopicType = Values<typeof TopicType>;

/** Why the service holds an action on a topic back. */
export const TopicButtonTooltip = {
  WAITING_PAYMENT_TRIAL: 'waiting_payment',
  WAITING_PAYMENT: 'waiting_payment_not_trial',
  NEED_FINISH_TRIAL_LESSON: 'need_finish_trial_lesson',
  UPGRADE_COURSE: 'upgrade_course',
  FORCE_STUDY_SKIP_LEVEL: 'force_study_skip_level',
} as const;
export type TopicButtonTooltip = Values<typeof TopicButtonTooltip>;

export const RegistrationTopicStatus = {
  PENDING: 1,
  CANCEL: 2,
  ARRANGED: 3,
  FAILURE: 4,
  STUDIED: 5,
  CALLING: 6,
  JOINED_ROOM: 7,
  WAS_NOT_JOINED_ROOM: 8,
  REFUNDED: 9,
  WAITING_MOD_ACCEPT: 10,
  MOD_CONFIRMED: 11,
  MOD_REJECTED: 12,
  MOD_NOT_CONFIRMED: 13,
} as const;
export type RegistrationTopicStatus = Values<typeof RegistrationTopicStatus>;

export const QuizStatus = {
  NOT_STARTED: 1,
  DONE: 2,
  COMPLETED: 3,
} as const;
export type QuizStatus = Values<typeof QuizStatus>;

export const EFavoriteStatus = {
  NONE: 1,
  FAVORITE: 2,
  BLOCK: 3,
  TRAIL_LESSON: 4,
} as const;
export type EFavoriteStatus = Values<typeof EFavoriteStatus>;

/** The service has no status 2. */
export const EFriendStatus = {
  PENDING: 0,
  FRIEND: 1,
  RECEIVE: 3,
  DECLINE: 4,
  NONE: 5,
} as const;
export type EFriendStatus = Values<typeof EFriendStatus>;

export const MessageType = {
  text: 0,
  sticker: 1,
  image: 2,
  multiImages: 3,
} as const;
export type MessageType = Values<typeof MessageType>;

export const SaveMessageType = {
  ROOM: 1,
  CUSTOM: 2,
} as const;
export type SaveMessageType = Values<typeof SaveMessageType>;

export const SaveMessageStatus = {
  ACTIVE: 1,
  INACTIVE: 2,
} as const;
export type SaveMessageStatus = Values<typeof SaveMessageStatus>;

export const MessageStatus = {
  ACTIVE: 1,
  INACTIVE: 2,
} as const;
export type MessageStatus = Values<typeof MessageStatus>;

/** Why the service closed a 1-on-1 room. */
export const RoomClosedReasonCode = {
  NO_ASSIGN_MOD: 'no_assign_mod',
  PENDING_TIME_UP: 'pending_timeup',
  MOD_OUT: 'mod_out',
} as const;
export type RoomClosedReasonCode = Values<typeof RoomClosedReasonCode>;

export const PaymentMethodType = {
  VISA: 1,
  ATM: 2,
  BANK_TRANSFER: 3,
  MOMO_TRANSFER: 4,
  ZALO_TRANSFER: 5,
  INSTALLMENT: 6,
  PAYPAL: 7,
  KREDIVO_INSTALLMENT: 8,
  TRUE_MONEY_TRANSFER: 9,
  STRIPE_CARD: 10,
  STRIPE_WALLET: 11,
  COD: 12,
  PAYME_VISA: 13,
  PAYME_ATM: 14,
  NINEPAY_VISA: 15,
  NINEPAY_ATM: 16,
  PAYPAL_CARD: 17,
  CARDSHIELD_STRIPE: 18,
} as const;
export type PaymentMethodType = Values<typeof PaymentMethodType>;

/** How far a purchase has come. */
export const PaymentStatus = {
  WAITING_PAYMENT: 1,
  WAITING_FULFILLMENT: 2,
  SUCCESS: 3,
  FAILURE: 4,
  CANCELED: 5,
} as const;
export type PaymentStatus = Values<typeof PaymentStatus>;

export const PurchasedNextAction = {
  FOLLOW_PAYMENT_URL: 1,
  SHOW_BANK_INFO: 2,
  SHOW_EWALLET_INFO: 3,
  GET_PURCHASE_DETAIL: 4,
} as const;
export type PurchasedNextAction = Values<typeof PurchasedNextAction>;

export const PackageTag = {
  RECOMMENDED: 'recommended',
  TRIAL_PACKAGE: 'trial_package',
} as const;
export type PackageTag = Values<typeof PackageTag>;

export const SourceUIBlock = {
  WEB: 'web',
  HOME: 'home',
  PREMIUM: 'premium',
  ROADMAP_LEVELS: 'roadmap_levels',
  ROADMAP_DETAIL: 'roadmap_detail',
  GET_STARTED: 'get_started',
} as const;
export type SourceUIBlock = Values<typeof SourceUIBlock>;

export const BannerPosition = {
  FULL_SCREEN: 'fullscreen',
  CART: 'cart',
  MAIN: 'main',
  FLOAT: 'float',
  ACCOUNT: 'account',
  PREMIUM: 'premium',
  ROADMAP_LEVELS: 'roadmap_levels',
} as const;
export type BannerPosition = Values<typeof BannerPosition>;

/** Whose account a social sign-in uses. */
export const AuthSocialType = { GOOGLE: 2, FACEBOOK: 3, APPLE: 4 } as const;
export type AuthSocialType = Values<typeof AuthSocialType>;

/** How the service wants a trial lesson to be booked. */
export const TopicScheduleRegistrationNextAction = {
  TRADITIONAL: 1,
  BOOK_FIRST_PAY_LATER: 2,
} as const;

/** What has become of a trial lesson: up to 5 the team's call, from 10 on the payment. */
export const UserRegistrationPlanStatus = {
  WAIT_SALE_CONFIRM: 1,
  SALE_CONFIRMED: 2,
  SALE_REJECTED: 3,
  SALE_NOT_CONFIRMED: 4,
  SALE_ALLOW_TALK_NOW: 5,
  WAIT_PAYMENT: 10,
  PAYMENT_SUCCESS: 11,
  PAYMENT_FAILED: 12,
  PAYMENT_EXPIRED: 13,
} as const;
