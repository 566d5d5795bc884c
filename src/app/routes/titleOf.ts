import type { $t, TranslationKey } from '@/i18n';
import type { RouteName } from '@/shell/router';

/** They only hold other pages, have no name of their own, or tell it by themselves. */
type Untitled =
  | ('Tabbar' | 'GlobalDaily' | 'Topics' | 'Roadmap' | 'Profile' | 'ProfileScreen')
  | ('Splasher' | 'Slide' | 'More')
  | ('Browser' | 'Feedback' | 'Workbench' | 'RoomControlBar');

const TITLES: Record<Exclude<RouteName, Untitled>, TranslationKey> = {
  Account: 'profile.bottom_nav_account',
  AddVocab: 'vocabulary.bookmark_add_new_word',
  AllDiffLevelTopic: 'common.diffLevelTopic',
  ChangePass: 'profile.menu_change_password',
  Chat: 'tabbar.chat',
  Checkout: 'profile.purchasehistory.payment_method',
  ConfirmOTPScreen: 'auth.confirmPhoneLabel',
  ConfirmPhoneNumber: 'auth.confirmPhoneLabel',
  ConversationScreen: 'tabbar.chat',
  CreatePassword: 'auth.createNewPassword',
  DailyRoot: 'tabbar.topic',
  Favourite: 'profile.favorite_mod_title',
  ForgotPassword: 'forgot_password.account_forget_password',
  Friend: 'profile.friends.friend',
  FriendRequest: 'profile.friends.request_sent',
  FriendStatus: 'profile.profile',
  GetStarted: 'tabbar.getStarted',
  GroupTalkScreen: 'tabbar.groupTalk',
  History: 'common.class_history',
  HistoryRating: 'profile.rate_history',
  Language: 'profile.setting.setting_language',
  LearnNewVocab: 'vocabulary.newWord',
  ListHashtagScreen: 'common.hashtags',
  Login: 'auth.login',
  Main: 'profile.bottom_nav_account',
  MainGlobal: 'profile.bottom_nav_account',
  MainProfile: 'profile.bottom_nav_account',
  Menu: 'tabbar.account',
  Notification: 'notification.title',
  PaySchedule: 'global.confirmAndPay',
  Payment: 'payment.upgrade_course_now',
  PaymentBankInfo: 'payment.bank_info_title',
  PaymentResult: 'profile.payment_history_detail',
  PaymentWebView: 'payment.payment_paid',
  PracticeResult: 'vocabulary.result',
  PracticeVocab: 'common.review',
  Pricing: 'tabbar.pricing',
  PricingResult: 'profile.payment_history_detail',
  PricingWebView: 'payment.payment_paid',
  PurchaseDetail: 'profile.payment_history_detail',
  PurchaseHistory: 'profile.payment_history',
  Quiz: 'classHistory.quiz',
  RateInfoScreen: 'profile.rate_history',
  RattingHistoryScreen: 'profile.rate_history',
  Referal: 'profile.referral_invite',
  ResetPassword: 'forgot_password.account_forget_password',
  RoadmapDetail: 'tabbar.roadmap',
  RoadmapRoot: 'tabbar.courseTab',
  Room: 'roomTalk.room',
  RoomDemo: 'common.watch_demo_class',
  RoomHistoryScreen: 'classHistory.listen',
  RoomTalkDemoScreen: 'common.watch_demo_class',
  RoomTalkScreen: 'tabbar.groupTalk',
  SearchRoom: 'common.looking_for_your_teacher',
  SearchScreen: 'common.search',
  SelectLanguageScreen: 'profile.setting.setting_language',
  SelectMod: 'mod.selectMod',
  SetUpTrialLesson: 'global.yourTrialClass',
  Setting: 'profile.menu_setting',
  SignUp: 'auth.signUp',
  Target: 'common.target',
  Teacher: 'tabbar.teacher',
  TopicDetailScreen: 'common.topic',
  TopicRegistered: 'common.booked',
  UpdatePhone: 'auth.enterPhone',
  UpdateVocab: 'vocabulary.bookmark_edit_vocab',
  Vocab: 'tabbar.saved',
  VocabScreen: 'tabbar.saved',
  VocabTopic: 'vocabulary.bookmark_tab_category',
  Vocabulary: 'tabbar.saved',
};

/** What a page is called until its screen says more. */
export function titleOf(route: string, t: typeof $t): string | undefined {
  const key: TranslationKey | undefined = TITLES[route as keyof typeof TITLES];
  return key && t(key);
}

/** The name of the page in front, if it has one. */
export function nameOfPage(
  options: { title?: string } | undefined,
  route: { name: string } | undefined,
  t: typeof $t,
): string | undefined {
  return options?.title || (route && titleOf(route.name, t));
}
