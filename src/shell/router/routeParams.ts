/** What every route is opened with. Types only: `rootRoutes` and `nestedRoutes` say which screen each shows. */
import type { NavigatorScreenParams } from '@react-navigation/native';

import type { Id } from '@/core/model/Id';
import type { ModeratorSummary } from '@/core/model/moderatorRecords';
import type {
  PreviewPurchased,
  PurchasedPackage,
  PurchaseReply,
  SubscriptionPackage,
} from '@/core/model/paymentRecords';
import type { RoadmapInfo, RoadmapStage } from '@/core/model/roadmapRecords';
import type { FriendRow } from '@/core/model/socialRecords';
import type { RegisteredTopic, TopicActionButton, TopicItem } from '@/core/model/topicRecords';

/** Nothing, or some of these. */
type Optional<Params> = Partial<Params> | undefined;

/** A topic out of any list: schedules and bookings have the topic's own id in `id`, all others in `topic_id`. */
export interface ListedTopic {
  id?: Id;
  topic_id?: Id;
  time_shift_id?: Id;
}

/** Where a topic was found: it goes along from there to the choice of a teacher. */
export interface TopicRequestParams {
  topicId?: Id;
  scheduleId?: Id;
  hashtagId?: Id;
  /** The topic's entry in that hashtag. */
  topicHashtagID?: Id;
  roadmap?: RoadmapInfo;
}

interface PaymentPage {
  id: Id;
  payment_url: string;
  /** As "3month". */
  packageTime?: string;
}

export type DailyRoutes = {
  DailyRoot: undefined;
  AllDiffLevelTopic: undefined;
};

export type RoadmapRoutes = {
  RoadmapRoot: undefined;
  RoadmapDetail: undefined;
};

/** These stand among the learner's pages too, and open there from outside the profile. */
type SharedRoutes = {
  Account: undefined;
  Referal: undefined;
  PurchaseHistory: undefined;
  AddVocab: undefined;
  UpdateVocab: { vocab_id: Id; vocabulary: string; meaning: string };
  VocabTopic: { topic_id: Id; id: Id };
};

export type ProfileRoutes = SharedRoutes & {
  MainGlobal: undefined;
  Main: undefined;
  Setting: undefined;
  ChangePass: undefined;
  Feedback: undefined;
  History: undefined;
  HistoryRating: undefined;
  Favourite: undefined;
  Language: undefined;
  Vocabulary: undefined;
};

/** The tabs of all tab bars; each learner has some of them. */
export type TabRoutes = {
  GetStarted: undefined;
  GlobalDaily: NavigatorScreenParams<DailyRoutes> | undefined;
  Topics: NavigatorScreenParams<DailyRoutes> | undefined;
  Roadmap: NavigatorScreenParams<RoadmapRoutes> | undefined;
  Teacher: undefined;
  /** `coupon`: the code of a voucher. */
  Pricing: Optional<{ package: SubscriptionPackage; coupon: string }>;
  Vocab: undefined;
  Profile: NavigatorScreenParams<ProfileRoutes> | undefined;
  More: undefined;
};

export type TabName = keyof TabRoutes;

/** Pages that rise over everything else. */
export type ModalRoutes = {
  TopicDetailScreen: {
    id: Id;
    button: TopicActionButton[];
    requestParams: TopicRequestParams;
    type?: 'daily' | 'hashtag' | 'roadmap' | 'booking';
    topic?: ListedTopic;
    /** Position among the topics of `requestParams.roadmap`. */
    topicIndex?: number;
    isTomorrow?: boolean;
    isRestudy?: boolean;
    isTrialLesson?: boolean;
    /** The learner has chosen this topic for the trial lesson. */
    handlerSelectTopic?: () => void;
    preloadTopicImage?: string;
    hideTotalLearnedUserView?: boolean;
  };
  SelectMod: Optional<{
    topic: ListedTopic;
    topicId: Id;
    hashtagID: Id;
    topicHashtagID: Id;
    scheduleId: Id;
    fromRoadmap: RoadmapInfo;
    isTomorrow: boolean;
    isTrialLesson: boolean;
    userPlanId: Id;
  }>;
  RoomHistoryScreen: { historyId: Id };
  SearchRoom: undefined;
  Target: { stage: RoadmapStage };
  PaySchedule: Optional<{
    mod: ModeratorSummary;
    /** Milliseconds, as the next one. */
    selectedTime: number;
    selectedDay: number;
    hashtagId: Id;
    topicId: Id;
    topic: TopicItem;
  }>;
};

export type LearnerRoutes = SharedRoutes & {
  Tabbar: NavigatorScreenParams<TabRoutes> | undefined;
  UpdatePhone: undefined;
  Room: undefined;
  Menu: undefined;
  TopicRegistered: Optional<{ data: RegisteredTopic[] }>;
  SelectLanguageScreen: undefined;
  RoomDemo: { modURL: string; userURL: string; topicTitle: string; topicID: Id };
  ListHashtagScreen: { id: Id; code: string; hashtagCount: number; image: string };
  RateInfoScreen: { historyId: string };
  Quiz: { quizId: Id; roomId: string };
  Payment: Optional<{ voucher: string; selectedPackageId: Id }>;
  RattingHistoryScreen: { id: Id };
  Checkout: { previewPurchased: PreviewPurchased };
  PaymentWebView: PaymentPage;
  PaymentResult: undefined;
  PaymentBankInfo: { purchased: PurchaseReply };
  /** `temp`: what a list knows of it already. `event`: the payment has just been made. */
  PurchaseDetail: { id: Id; temp?: PurchasedPackage; event?: boolean };
  ConversationScreen: { channel_id: string; channel_name?: string; online_status?: number };
  Friend: Optional<{ tab: 'request' }>;
  FriendRequest: undefined;
  Notification: undefined;
  Browser: { url: string };
  FriendStatus: { friend: Pick<FriendRow, 'id'> & Partial<FriendRow>; type?: 'none' | 'friend' | 'request' };
  Pricing: TabRoutes['Pricing'];
  PricingResult: { id: Id; event: boolean };
  PricingWebView: PaymentPage;
  RoomTalkScreen: undefined;
  RoomTalkDemoScreen: undefined;
  VocabScreen: undefined;
  PracticeResult: Optional<{ examID: Id }>;
  PracticeVocab: undefined;
  LearnNewVocab: undefined;
  Chat: undefined;
  GroupTalkScreen: undefined;
  SearchScreen: undefined;
  SetUpTrialLesson: undefined;
  MainProfile: undefined;
  ProfileScreen: NavigatorScreenParams<ProfileRoutes> | undefined;
};

export type GuestRoutes = {
  Splasher: undefined;
  Slide: undefined;
  Login: Optional<{ isPhoneType: boolean; isGlobalUser: boolean }>;
  SignUp: { type: 'phone' | 'email'; isGlobalUser: boolean };
  ForgotPassword: undefined;
  ResetPassword: { reset_token: string };
  CreatePassword: undefined;
  ConfirmPhoneNumber: undefined;
  ConfirmOTPScreen: undefined;
};

/** What can be opened from anywhere. */
export type RootRoutes = LearnerRoutes &
  ModalRoutes &
  GuestRoutes & {
    /** Of development builds only, as the next one. */
    Workbench: Optional<{ problem: string }>;
    RoomControlBar: undefined;
  };

export type AnyRoutes = RootRoutes & TabRoutes & DailyRoutes & RoadmapRoutes & ProfileRoutes;

export type RouteName = keyof AnyRoutes;

/** The name of a route that can be opened from anywhere, followed by its parameters. */
export type Destination<Name extends keyof RootRoutes = keyof RootRoutes> = Name extends unknown
  ? undefined extends RootRoutes[Name]
    ? [name: Name, params?: RootRoutes[Name]]
    : [name: Name, params: RootRoutes[Name]]
  : never;
