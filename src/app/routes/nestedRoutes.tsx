import type { ReactNode } from 'react';
import { Platform, StyleSheet } from 'react-native';

import type { TranslationKey } from '@/i18n';
import { HeaderRight, TopRightView } from '@/shell/header';
import type { DailyRoutes, ProfileRoutes, RoadmapRoutes } from '@/shell/router';
import { SPACE } from '@/ui/layout/space';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { I18Text } from '@/ui/text/I18Text';
import { COLOR } from '@/ui/theme';

import { workbench } from '../workbench';
import { profileHeader } from './profileHeader';
import type { PageOptions, RouteTable } from './RouteTable';
import * as screens from './screens';

const hidden: PageOptions = { headerShown: false };
const centred: PageOptions = { headerTitleAlign: 'center' };

/** At 200 % zoom it has two lines beside the buttons. */
const TabTitle = ({ tx }: { tx: TranslationKey }) => (
  <I18Text
    tx={tx}
    role="heading"
    aria-level={1}
    size={useIsZoomed() ? 'xs' : 'lg'}
    weight="bold"
    numberOfLines={2}
    style={styles.tabTitle}
  />
);

/** Above a tab's first page: its name, and what helps anywhere. */
const tabHeader = (tx: TranslationKey, buttons: ReactNode): PageOptions => ({
  headerTitle: () => null,
  headerShadowVisible: false,
  headerLeft: () => <TabTitle tx={tx} />,
  headerRight: () => <HeaderRight>{buttons}</HeaderRight>,
});

/** The topics of the day and the pages behind them. */
export const dailyRoutes: RouteTable<DailyRoutes> = {
  // The screen takes the search away while its topics are locked.
  DailyRoot: { screen: screens.DailyMain, options: tabHeader('tabbar.daily', <TopRightView daily />) },
  AllDiffLevelTopic: { screen: screens.DailyAllDiffLevelTopic },
  ...workbench?.dailyRoutes,
};

export const roadmapRoutes: RouteTable<RoadmapRoutes> = {
  RoadmapRoot: { screen: screens.RoadmapTabScreen, options: tabHeader('tabbar.courseTab', <TopRightView />) },
  RoadmapDetail: {
    screen: screens.RoadmapDetailScreen,
    options: {
      ...centred,
      headerTintColor: COLOR.gray[900],
      headerTitleStyle: { fontSize: 20 },
    },
  },
};

/** The profile and its pages. Learners from abroad have a start page of their own. */
export const profileRoutes: RouteTable<ProfileRoutes> = {
  MainGlobal: { screen: screens.ProfileScreen, options: profileHeader() },
  Main: { screen: screens.ProfileScreen, options: profileHeader('profile_settings') },
  Setting: { screen: screens.SettingScreen, options: centred },
  Referal: { screen: screens.ReferalScreen, options: hidden },
  Account: { screen: screens.AccountScreen, options: centred },
  ChangePass: { screen: screens.ChangePassScreen, options: centred },
  Feedback: { screen: screens.FeedbackScreen, options: { ...centred, title: 'Feedback' } },
  History: { screen: screens.HistoryScreen, options: centred },
  HistoryRating: { screen: screens.HistoryRatingScreen, options: centred },
  Favourite: { screen: screens.FavouriteTeacherScreen, options: hidden },
  Language: { screen: screens.LanguageScreen, options: centred },
  PurchaseHistory: { screen: screens.CoursePurchaseHistory, options: centred },
  Vocabulary: { screen: screens.VocabularyScreen, options: hidden },
  AddVocab: { screen: screens.AddVocabularyScreen, options: centred },
  UpdateVocab: { screen: screens.EditVocabularyScreen, options: centred },
  VocabTopic: { screen: screens.VocabTopicScreen, options: centred },
};

const styles = StyleSheet.create({
  /** Phones' own headers leave room at the edge. At 200 % zoom the name takes two lines beside the buttons. */
  tabTitle: Platform.OS === 'web' ? { flexShrink: 1, marginStart: SPACE.page } : {},
});
