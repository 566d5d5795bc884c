import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ComponentType, createElement } from 'react';

import { isDevelopment } from '@/core/config/isDevelopment';
import type { TranslationKey } from '@/i18n';
import { $router } from '@/shell/router';
import { typography } from '@/ui/theme';

import { SettingsButton } from '../tabs/SettingsButton';
import * as screens from './screens';

type Options = NativeStackNavigationOptions;

export interface RouteDefinition {
  name: string;
  /** A route without a screen shows a calm empty page. */
  screen?: ComponentType;
  options: Options;
  /** The header's title in the language of the moment. */
  title?: TranslationKey;
}

const wholeScreen: Options = { gestureEnabled: true, fullScreenGestureEnabled: true };
const fromEdge: Options = { gestureEnabled: true, fullScreenGestureEnabled: false };
const none: Options = { gestureEnabled: false };

const standard: Options = { headerShown: false, headerTitleAlign: 'center', ...wholeScreen };
const standardEdge: Options = { ...standard, ...fromEdge };
const standardNone: Options = { ...standard, ...none };
const hidden: Options = { headerShown: false, ...wholeScreen };
const hiddenNone: Options = { ...hidden, ...none };
const platform: Options = { headerShown: true, ...wholeScreen };
const titled: Options = { ...platform, headerTitleAlign: 'center' };
const largeTitle: Options = { ...platform, headerTitleStyle: { fontFamily: typography.primary.medium, fontSize: 24 } };
const flat: Options = { ...titled, headerShadowVisible: false };
const untitled: Options = { ...flat, title: '' };

/** The settings belong to the profile's own stack. */
const openSettings = () => $router.push('ProfileScreen', { screen: 'Setting', initial: false });

export const modalRoutes: RouteDefinition[] = [
  { name: 'TopicDetailScreen', options: standard },
  { name: 'SelectMod', options: standard },
  { name: 'RoomHistoryScreen', options: standard },
  { name: 'SearchRoom', screen: screens.SearchRoomDialog, options: standard },
  { name: 'Target', options: hidden },
  { name: 'PaySchedule', options: standardEdge },
];

export const userRoutes: RouteDefinition[] = [
  { name: 'Tabbar', screen: screens.RootTabbarView, options: standard },
  { name: 'UpdatePhone', options: standard },
  { name: 'Room', screen: screens.RoomScreen, options: standardNone },
  { name: 'Menu', options: standard },
  { name: 'TopicRegistered', options: standard },
  { name: 'SelectLanguageScreen', options: standard },
  { name: 'RoomDemo', options: standard },
  { name: 'ListHashtagScreen', options: standard },
  { name: 'RateInfoScreen', options: standard },
  { name: 'Quiz', options: standardEdge },
  { name: 'Payment', options: standard },
  { name: 'RattingHistoryScreen', options: standard },
  { name: 'Checkout', options: standard },
  { name: 'PaymentWebView', options: standard },
  { name: 'PaymentResult', options: standard },
  { name: 'PaymentBankInfo', options: standard },
  { name: 'PurchaseDetail', options: titled, title: 'profile.payment_history_detail' },
  { name: 'ConversationScreen', options: { ...platform, title: '' } },
  { name: 'Friend', options: standard },
  { name: 'FriendRequest', options: standard },
  { name: 'Notification', screen: screens.NotificationScreen, options: largeTitle, title: 'notification.title' },
  { name: 'Browser', screen: screens.BrowserScreen, options: hidden },
  { name: 'FriendStatus', options: { ...platform, title: '', headerShadowVisible: false } },
  { name: 'Pricing', options: hidden },
  { name: 'PricingResult', options: standardEdge },
  { name: 'PricingWebView', options: standardEdge },
  { name: 'RoomTalkScreen', options: hiddenNone },
  { name: 'RoomTalkDemoScreen', options: hiddenNone },
  { name: 'VocabScreen', options: hidden },
  { name: 'AddVocab', options: platform },
  { name: 'UpdateVocab', options: platform },
  { name: 'VocabTopic', options: platform },
  { name: 'PracticeResult', options: standardEdge },
  { name: 'PracticeVocab', options: standardEdge },
  { name: 'LearnNewVocab', options: platform },
  { name: 'Chat', options: platform },
  { name: 'GroupTalkScreen', options: hidden },
  { name: 'SearchScreen', options: standardEdge },
  { name: 'SetUpTrialLesson', options: hiddenNone },
  { name: 'Account', options: titled, title: 'profile.bottom_nav_account' },
  { name: 'Referal', options: standard },
  { name: 'PurchaseHistory', options: titled, title: 'profile.payment_history' },
  {
    name: 'MainProfile',
    screen: screens.ProfileHome,
    options: { ...platform, headerRight: () => createElement(SettingsButton, { onPress: openSettings }) },
    title: 'profile.bottom_nav_account',
  },
  { name: 'ProfileScreen', screen: screens.ProfileTab, options: hidden },
];

export const guestRoutes: RouteDefinition[] = [
  { name: 'Splasher', screen: screens.SplasherScreen, options: standard },
  { name: 'Slide', screen: screens.SlideScreen, options: standard },
  { name: 'Login', screen: screens.LoginScreen, options: standard },
  { name: 'SignUp', options: standard },
  { name: 'ForgotPassword', options: flat, title: 'forgot_password.account_forget_password' },
  { name: 'ResetPassword', options: flat, title: 'forgot_password.account_forget_password' },
  { name: 'CreatePassword', options: untitled },
  { name: 'ConfirmPhoneNumber', options: untitled },
  { name: 'ConfirmOTPScreen', options: untitled },
];

/** Released apps have no workbench. */
if (isDevelopment) {
  userRoutes.push({ name: 'Workbench', screen: screens.Workbench, options: standard });
  guestRoutes.push({ name: 'GuestWorkbench', screen: screens.Workbench, options: standard });
}
