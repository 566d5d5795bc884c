import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { Platform, StyleSheet } from 'react-native';

import type { TranslationKey } from '@/i18n';
import type { DailyRoutes, ProfileRoutes, RoadmapRoutes } from '@/shell/router';
import { HeaderRight, TopRightView } from '@/shell/header';
import { I18Text } from '@/ui/text/I18Text';
import { COLOR } from '@/ui/theme';

import { SettingsButton } from '../tabs/SettingsButton';
import { workbench } from '../workbench';
import type { RouteTable } from './RouteTable';
import { DailyAllDiffLevelTopic, DailyMain, ProfileHome, RoadmapDetailScreen, RoadmapTabScreen } from './screens';

const hidden: NativeStackNavigationOptions = { headerShown: false };
const centred: NativeStackNavigationOptions = { headerTitleAlign: 'center' };

/** Above a tab's first page: its name, and what helps anywhere. */
const tabHeader = (tx: TranslationKey, buttons: ReactNode): NativeStackNavigationOptions => ({
  headerTitle: () => null,
  headerShadowVisible: false,
  headerLeft: () => <I18Text tx={tx} role="heading" size="lg" weight="bold" style={styles.tabTitle} />,
  headerRight: () => <HeaderRight>{buttons}</HeaderRight>,
});

/** The topics of the day and the pages behind them. */
export const dailyRoutes: RouteTable<DailyRoutes> = {
  // The screen takes the search away while its topics are locked.
  DailyRoot: { screen: DailyMain, options: tabHeader('tabbar.daily', <TopRightView daily />) },
  AllDiffLevelTopic: { screen: DailyAllDiffLevelTopic },
  ...workbench?.dailyRoutes,
};

export const roadmapRoutes: RouteTable<RoadmapRoutes> = {
  RoadmapRoot: { screen: RoadmapTabScreen, options: tabHeader('tabbar.courseTab', <TopRightView />) },
  RoadmapDetail: {
    screen: RoadmapDetailScreen,
    options: {
      ...centred,
      headerTintColor: COLOR.gray[900],
      headerTitleStyle: { fontSize: 20 },
    },
  },
};

/** The profile and its pages. Learners from abroad have a start page of their own. */
export const profileRoutes: RouteTable<ProfileRoutes> = {
  MainGlobal: { screen: ProfileHome, options: { headerRight: () => <SettingsButton /> } },
  Main: { screen: ProfileHome, options: { headerRight: () => <SettingsButton testID="profile_settings" /> } },
  Setting: { options: centred },
  Referal: { options: hidden },
  Account: { options: centred },
  ChangePass: { options: centred },
  Feedback: { options: centred },
  History: { options: centred },
  HistoryRating: { options: centred },
  Favourite: { options: hidden },
  Language: { options: centred },
  PurchaseHistory: { options: centred },
  Vocabulary: { options: hidden },
  AddVocab: {},
  UpdateVocab: {},
  VocabTopic: {},
};

const styles = StyleSheet.create({
  /** Phones' own headers leave room at the edge. */
  tabTitle: Platform.OS === 'web' ? { marginStart: 16 } : {},
});
