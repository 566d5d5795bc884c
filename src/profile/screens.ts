/** They arrive together: a learner goes from one to the next. */
export { default as AccountScreen } from './account/AccountScreen';
export { default as ChangePassScreen } from './account/ChangePassScreen';
export { default as FeedbackScreen } from './account/FeedbackScreen';
export { default as HistoryScreen } from './history/HistoryScreen';
export { default as ProfileScreen } from './home/ProfileScreen';
export { default as MenuScreen } from './menu/MenuScreen';
export { default as SelectLanguageScreen } from './menu/SelectLanguageScreen';
export { default as HistoryRatingScreen } from './ratings/HistoryRatingScreen';
export { default as LanguageScreen } from './settings/LanguageScreen';
export { default as ReferalScreen } from './settings/ReferalScreen';
export { default as SettingScreen } from './settings/SettingScreen';
