import type { GuestRoutes, LearnerRoutes, ModalRoutes } from '@/shell/router';
import SplasherScreen from '@/signin/welcome/SplasherScreen';
import { COLOR } from '@/ui/theme';

import { profileHeader } from '../routes/profileHeader';
import type { PageOptions as Options, RouteTable } from '../routes/RouteTable';
import * as screens from '../routes/screens';
import { workbench } from '../workbench';

// Not among the other screens: the tabs are made of those.
const RootTabbarView = screens.screen(() => import('../tabs/RootTabbarView'));
const ProfileTab = screens.screen(() => import('../tabs/tabStacks').then((module) => ({ default: module.ProfileTab })));

const wholeScreen: Options = { gestureEnabled: true, fullScreenGestureEnabled: true };
const fromEdge: Options = { gestureEnabled: true, fullScreenGestureEnabled: false };
const none: Options = { gestureEnabled: false };

const standard: Options = { headerShown: false, headerTitleAlign: 'center', ...wholeScreen };
const standardEdge: Options = { ...standard, ...fromEdge };
const standardNone: Options = { ...standard, ...none };
const hidden: Options = { headerShown: false, ...wholeScreen };
const hiddenNone: Options = { ...hidden, ...none };
const platform: Options = { headerShown: true, ...wholeScreen };
const centred: Options = { ...platform, headerTitleAlign: 'center' };
const largeTitle: Options = { ...platform, headerTitleStyle: { fontSize: 24 } };
const flat: Options = { ...centred, headerShadowVisible: false };
const untitled: Options = { ...flat, title: '' };
/** Of one colour with the benefits below it. */
const packagesHeader: Options = { ...untitled, headerStyle: { backgroundColor: COLOR.primary[100] } };

export const modalRoutes: RouteTable<ModalRoutes> = {
  TopicDetailScreen: { screen: screens.TopicDetailScreen, options: standard },
  SelectMod: { screen: screens.SelectModeratorScreen, options: standard },
  RoomHistoryScreen: { screen: screens.RoomHistoryScreen, options: standard },
  // Only its button ends the search.
  SearchRoom: { screen: screens.SearchRoomDialog, options: standardNone },
  Target: { screen: screens.TargetScreen, options: hidden },
  PaySchedule: { screen: screens.ConfirmAndPaySchedule, options: standardEdge },
};

export const learnerRoutes: RouteTable<LearnerRoutes> = {
  Tabbar: { screen: RootTabbarView, options: standard },
  UpdatePhone: { screen: screens.UpdatePhoneScreen, options: standard },
  Room: { screen: screens.RoomScreen, options: standardNone },
  Menu: { screen: screens.MenuScreen, options: standard },
  TopicRegistered: { screen: screens.TopicRegisteredScreen, options: standard },
  SelectLanguageScreen: { screen: screens.SelectLanguageScreen, options: standard },
  RoomDemo: { screen: screens.RoomDemo, options: standard },
  ListHashtagScreen: { screen: screens.ListHashtagScreen, options: standard },
  RateInfoScreen: { screen: screens.RateInfoScreen, options: standard },
  Quiz: { screen: screens.QuizScreen, options: standardEdge },
  Payment: { screen: screens.PaymentInfoScreen, options: packagesHeader },
  RattingHistoryScreen: { screen: screens.RattingHistoryScreen, options: standard },
  Checkout: { screen: screens.CheckoutScreen, options: centred },
  PaymentWebView: { screen: screens.PaymentViaThirdPartyScreen, options: flat },
  PaymentResult: { screen: screens.PaymentResultScreen, options: standard },
  PaymentBankInfo: { screen: screens.PaymentBankInfoScreen, options: standard },
  PurchaseDetail: { screen: screens.PurchaseHistoryDetail, options: centred },
  ConversationScreen: { screen: screens.ConversationScreen, options: hidden },
  Friend: { screen: screens.FriendScreen, options: standard },
  FriendRequest: { screen: screens.FriendRequestScreen, options: centred },
  Notification: { screen: screens.NotificationScreen, options: largeTitle },
  Browser: { screen: screens.BrowserScreen, options: flat },
  FriendStatus: { screen: screens.FriendStatusScreen, options: { ...platform, title: '', headerShadowVisible: false } },
  Pricing: { screen: screens.PricingGlobalScreen, options: untitled },
  PricingResult: { screen: screens.ResultPricingGlobalScreen, options: standardEdge },
  PricingWebView: { screen: screens.PricingThirdPartyScreen, options: { ...flat, ...fromEdge } },
  RoomTalkScreen: { screen: screens.RoomTalkScreen, options: hiddenNone },
  RoomTalkDemoScreen: { screen: screens.RoomTalkDemoScreen, options: hiddenNone },
  VocabScreen: { screen: screens.VocabularyScreenV2, options: hidden },
  AddVocab: { screen: screens.AddVocabularyScreen, options: centred },
  UpdateVocab: { screen: screens.EditVocabularyScreen, options: centred },
  VocabTopic: { screen: screens.VocabTopicScreen, options: platform },
  PracticeResult: { screen: screens.PracticeResultScreen, options: standardEdge },
  PracticeVocab: { screen: screens.PracticeVocabScreen, options: standardEdge },
  LearnNewVocab: { screen: screens.LearnNewVocabScreen, options: centred },
  Chat: { screen: screens.ChatScreen, options: untitled },
  GroupTalkScreen: { screen: screens.GroupTalkScreen, options: hidden },
  SearchScreen: { screen: screens.SearchScreen, options: standardEdge },
  SetUpTrialLesson: { screen: screens.SetUpTrialLesson, options: hiddenNone },
  Account: { screen: screens.AccountScreen, options: centred },
  Referal: { screen: screens.ReferalScreen, options: standard },
  PurchaseHistory: { screen: screens.CoursePurchaseHistory, options: centred },
  MainProfile: { screen: screens.ProfileScreen, options: { ...platform, ...profileHeader() } },
  ProfileScreen: { screen: ProfileTab, options: hidden },
  ...workbench?.learnerRoutes,
};

export const guestRoutes: RouteTable<GuestRoutes> = {
  Splasher: { screen: SplasherScreen, options: standard },
  Slide: { screen: screens.SlideScreen, options: standard },
  Login: { screen: screens.LoginScreen, options: standard },
  SignUp: { screen: screens.SignUpScreen, options: standard },
  ForgotPassword: { screen: screens.ForgotPasswordScreen, options: flat },
  ResetPassword: { screen: screens.ResetPassScreen, options: flat },
  CreatePassword: { screen: screens.CreatePassword, options: untitled },
  ConfirmPhoneNumber: { screen: screens.ConfirmPhoneNumber, options: untitled },
  ConfirmOTPScreen: { screen: screens.ConfirmOTP, options: untitled },
};
