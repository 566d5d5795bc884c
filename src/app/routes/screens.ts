import type { ComponentType } from 'react';

import { lazyView } from '@/ui/lazyView';

import { ScreenUnavailable } from './ScreenUnavailable';

// Screens take what they need of the navigator's properties.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
type AnyScreen = ComponentType<any>;

/** A screen that arrives when it is first opened. */
export const screen = (load: () => Promise<{ default: AnyScreen }>) => lazyView(load, { Failed: ScreenUnavailable });

/** One of several that arrive together. */
const oneOf = <Name extends string>(load: () => Promise<Record<Name, AnyScreen>>, name: Name) =>
  screen(async () => ({ default: (await load())[name] }));

const guests = () => import('@/signin/screens');
const newcomers = () => import('@/newlearner/screens');
const courses = () => import('@/roadmap/screens');
const profile = () => import('@/profile/screens');
const eventPages = () => import('@/profile/pages/screens');
const friends = () => import('@/chat/screens');
const words = () => import('@/vocabulary/screens');
const groupTalk = () => import('@/grouptalk/screens');
const payments = () => import('@/payment/screens');
const topicLists = () => import('@/daily/screens');

export const LoginScreen = oneOf(guests, 'LoginScreen');
export const SignUpScreen = oneOf(guests, 'SignUpScreen');
export const ForgotPasswordScreen = oneOf(guests, 'ForgotPasswordScreen');
export const ResetPassScreen = oneOf(guests, 'ResetPassScreen');
export const CreatePassword = oneOf(guests, 'CreatePassword');
export const ConfirmPhoneNumber = oneOf(guests, 'ConfirmPhoneNumber');
export const ConfirmOTP = oneOf(guests, 'ConfirmOTP');
export const UpdatePhoneScreen = screen(() => import('@/signin/profile/UpdatePhoneScreen'));
export const RegisterInfoPackage = oneOf(newcomers, 'RegisterInfoPackage');
export const RegisterInfoVNPackage = oneOf(newcomers, 'RegisterInfoVNPackage');
export const SetUpTrialLesson = oneOf(newcomers, 'SetUpTrialLesson');
export const SetUpTrialVNLesson = oneOf(newcomers, 'SetUpTrialVNLesson');
export const ConfirmAndPaySchedule = oneOf(newcomers, 'ConfirmAndPaySchedule');
export const GetStartedMain = oneOf(newcomers, 'GetStartedMain');
export const GetStartedVNMain = oneOf(newcomers, 'GetStartedVNMain');
/** Draws nothing, so the pages beside it tell if it could not be had. */
export const RoadmapLoads = lazyView(async () => ({ default: (await courses()).RoadmapLoads }));
export const RoadmapTabScreen = oneOf(courses, 'RoadmapTabScreen');
export const RoadmapDetailScreen = oneOf(courses, 'RoadmapDetailScreen');
export const TargetScreen = oneOf(courses, 'TargetScreen');
export const SlideScreen = screen(() => import('@/signin/welcome/SlideScreen'));
export const ProfileScreen = oneOf(profile, 'ProfileScreen');
export const SettingScreen = oneOf(profile, 'SettingScreen');
export const ReferalScreen = oneOf(profile, 'ReferalScreen');
export const LanguageScreen = oneOf(profile, 'LanguageScreen');
export const AccountScreen = oneOf(profile, 'AccountScreen');
export const ChangePassScreen = oneOf(profile, 'ChangePassScreen');
export const FeedbackScreen = oneOf(profile, 'FeedbackScreen');
export const HistoryScreen = oneOf(profile, 'HistoryScreen');
export const HistoryRatingScreen = oneOf(profile, 'HistoryRatingScreen');
export const MenuScreen = oneOf(profile, 'MenuScreen');
export const SelectLanguageScreen = oneOf(profile, 'SelectLanguageScreen');
export const ChatScreen = oneOf(friends, 'ChatScreen');
export const ConversationScreen = oneOf(friends, 'ConversationScreen');
export const FriendScreen = oneOf(friends, 'FriendScreen');
export const FriendRequestScreen = oneOf(friends, 'FriendRequestScreen');
export const FriendStatusScreen = oneOf(friends, 'FriendStatusScreen');
export const FavouriteTeacherScreen = screen(() => import('@/booking/favourites/FavouriteTeacherScreen'));
export const RoomHistoryScreen = oneOf(eventPages, 'RoomHistoryScreen');
export const RattingHistoryScreen = oneOf(eventPages, 'RattingHistoryScreen');
export const RateInfoScreen = oneOf(eventPages, 'RateInfoScreen');
export const VocabularyScreenV2 = oneOf(words, 'VocabularyScreenV2');
export const VocabularyScreen = oneOf(words, 'VocabularyScreen');
export const AddVocabularyScreen = oneOf(words, 'AddVocabularyScreen');
export const EditVocabularyScreen = oneOf(words, 'EditVocabularyScreen');
export const VocabTopicScreen = oneOf(words, 'VocabTopicScreen');
export const LearnNewVocabScreen = oneOf(words, 'LearnNewVocabScreen');
export const PracticeVocabScreen = oneOf(words, 'PracticeVocabScreen');
export const PracticeResultScreen = oneOf(words, 'PracticeResultScreen');
export const GroupTalkScreen = oneOf(groupTalk, 'GroupTalkScreen');
export const RoomTalkScreen = oneOf(groupTalk, 'RoomTalkScreen');
export const RoomTalkDemoScreen = oneOf(groupTalk, 'RoomTalkDemoScreen');
export const PricingGlobalScreen = oneOf(payments, 'PricingGlobalScreen');
export const PricingThirdPartyScreen = oneOf(payments, 'PricingThirdPartyScreen');
export const ResultPricingGlobalScreen = oneOf(payments, 'ResultPricingGlobalScreen');
export const PaymentInfoScreen = oneOf(payments, 'PaymentInfoScreen');
export const CheckoutScreen = oneOf(payments, 'CheckoutScreen');
export const PaymentViaThirdPartyScreen = oneOf(payments, 'PaymentViaThirdPartyScreen');
export const PaymentBankInfoScreen = oneOf(payments, 'PaymentBankInfoScreen');
export const PaymentResultScreen = oneOf(payments, 'PaymentResultScreen');
export const CoursePurchaseHistory = oneOf(payments, 'CoursePurchaseHistory');
export const PurchaseHistoryDetail = oneOf(payments, 'PurchaseHistoryDetail');
export const QuizScreen = screen(() => import('@/quiz/QuizScreen'));
export const RoomDemo = screen(() => import('@/room/demo/RoomDemo'));
export const RoomScreen = screen(() => import('@/room/RoomScreen'));
export const SearchRoomDialog = screen(() => import('@/room/search/SearchRoomDialog'));
export const NotificationScreen = screen(() => import('@/realtime/inbox/NotificationScreen'));
export const SelectModeratorScreen = screen(() => import('@/booking/select-teacher/SelectModeratorScreen'));
export const TopicRegisteredScreen = screen(() => import('@/booking/booked/TopicRegisteredScreen'));
export const DailyMain = screen(() => import('@/daily/tab/DailyMain'));
export const DailyAllDiffLevelTopic = oneOf(topicLists, 'DailyAllDiffLevelTopic');
export const TopicDetailScreen = screen(() => import('@/daily/detail/TopicDetailScreen'));
export const ListHashtagScreen = oneOf(topicLists, 'ListHashtagScreen');
export const SearchScreen = oneOf(topicLists, 'SearchScreen');
export const TeachersScreen = screen(() => import('@/booking/teachers/TeachersScreen'));
export const BrowserScreen = screen(() =>
  import('@/ui/browser/BrowserScreen').then((module) => ({ default: module.BrowserScreen })),
);
