import type { ComponentType } from 'react';

import { lazyView } from '@/ui/lazyView';

import { ScreenUnavailable } from './ScreenUnavailable';

// Screens take what they need of the navigator's properties.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
type AnyScreen = ComponentType<any>;

/** A screen that arrives when it is first opened. */
const screen = (load: () => Promise<{ default: AnyScreen }>) => lazyView(load, { Failed: ScreenUnavailable });

export const LoginScreen = screen(() => import('@/signin/login/LoginScreen'));
export const SignUpScreen = screen(() => import('@/signin/sign-up/SignUpScreen'));
export const ForgotPasswordScreen = screen(() => import('@/signin/forgot-password/ForgotPasswordScreen'));
export const ResetPassScreen = screen(() => import('@/signin/forgot-password/ResetPassScreen'));
export const CreatePassword = screen(() => import('@/signin/create-password/CreatePassword'));
export const ConfirmPhoneNumber = screen(() => import('@/signin/create-password/ConfirmPhoneNumber'));
export const ConfirmOTP = screen(() => import('@/signin/create-password/ConfirmOTP'));
export const UpdatePhoneScreen = screen(() => import('@/signin/profile/UpdatePhoneScreen'));
export const RegisterInfoPackage = screen(() => import('@/newlearner/register/RegisterInfoPackage'));
export const RegisterInfoVNPackage = screen(() => import('@/newlearner/register/RegisterInfoVNPackage'));
export const SetUpTrialLesson = screen(() => import('@/newlearner/trial/SetUpTrialLesson'));
export const SetUpTrialVNLesson = screen(() => import('@/newlearner/trial/SetUpTrialVNLesson'));
export const ConfirmAndPaySchedule = screen(() => import('@/newlearner/confirm/ConfirmAndPaySchedule'));
export const GetStartedMain = screen(() => import('@/newlearner/getStarted/GetStartedMain'));
export const GetStartedVNMain = screen(() => import('@/newlearner/getStarted/GetStartedVNMain'));
export const SlideScreen = screen(() => import('@/signin/welcome/SlideScreen'));
export const RootTabbarView = screen(() => import('../tabs/RootTabbarView'));
export const ProfileTab = screen(() => import('../tabs/tabStacks').then((module) => ({ default: module.ProfileTab })));
export const PlaceholderScreen = screen(() => import('./PlaceholderScreen'));
export const ProfileHome = screen(() => import('@/profile/ProfileHome'));
export const RoomHistoryScreen = screen(() => import('@/profile/pages/RoomHistoryScreen'));
export const RattingHistoryScreen = screen(() => import('@/profile/pages/RattingHistoryScreen'));
export const RateInfoScreen = screen(() => import('@/profile/pages/RateInfoScreen'));
export const RoomDemo = screen(() => import('@/room/demo/RoomDemo'));
export const RoomScreen = screen(() => import('@/room/RoomScreen'));
export const SearchRoomDialog = screen(() => import('@/room/search/SearchRoomDialog'));
export const NotificationScreen = screen(() => import('@/realtime/inbox/NotificationScreen'));
export const SelectModeratorScreen = screen(() => import('@/booking/select-teacher/SelectModeratorScreen'));
export const TopicRegisteredScreen = screen(() => import('@/booking/booked/TopicRegisteredScreen'));
export const DailyMain = screen(() => import('@/daily/tab/DailyMain'));
export const DailyAllDiffLevelTopic = screen(() => import('@/daily/tab/DailyAllDiffLevelTopic'));
export const TopicDetailScreen = screen(() => import('@/daily/detail/TopicDetailScreen'));
export const ListHashtagScreen = screen(() => import('@/daily/hashtag/ListHashtagScreen'));
export const SearchScreen = screen(() => import('@/daily/search/SearchScreen'));
export const TeachersScreen = screen(() => import('@/booking/teachers/TeachersScreen'));
export const BrowserScreen = screen(() =>
  import('@/ui/browser/BrowserScreen').then((module) => ({ default: module.BrowserScreen })),
);
