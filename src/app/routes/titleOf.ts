import type { $t, TranslationKey } from '@/i18n';

const TITLES: Record<string, TranslationKey> = {
  GlobalDaily: 'tabbar.speaking',
  Topics: 'tabbar.topic',
  DailyRoot: 'tabbar.topic',
  Roadmap: 'tabbar.courseTab',
  Teacher: 'tabbar.teacher',
  GetStarted: 'tabbar.getStarted',
  Pricing: 'tabbar.pricing',
  Vocab: 'tabbar.saved',
  VocabScreen: 'tabbar.saved',
  Chat: 'tabbar.chat',
  GroupTalkScreen: 'tabbar.groupTalk',
  SignUp: 'auth.signUp',
  ForgotPassword: 'forgot_password.account_forget_password',
  Setting: 'profile.menu_setting',
  Account: 'profile.bottom_nav_account',
  Notification: 'notification.title',
};

/** What a page without a screen is called; a route that no text names speaks for itself. */
export const titleOf = (route: string, t: typeof $t): string =>
  TITLES[route] ? t(TITLES[route]) : route.replace(/Screen$/, '').replace(/(?<=[a-z])(?=[A-Z])/g, ' ');
