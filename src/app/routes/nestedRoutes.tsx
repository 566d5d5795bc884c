import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import type { DailyRoutes, ProfileRoutes, RoadmapRoutes } from '@/shell/router';
import { HeaderRight, TopRightView } from '@/shell/header';

import { SettingsButton } from '../tabs/SettingsButton';
import { workbench } from '../workbench';
import type { RouteTable } from './RouteTable';
import { DailyAllDiffLevelTopic, DailyMain, ProfileHome } from './screens';

const hidden: NativeStackNavigationOptions = { headerShown: false };
const centred: NativeStackNavigationOptions = { headerTitleAlign: 'center' };

const dailyHeader = () => (
  <HeaderRight>
    <TopRightView daily />
  </HeaderRight>
);

/** The topics of the day and the pages behind them. */
export const dailyRoutes: RouteTable<DailyRoutes> = {
  DailyRoot: { screen: DailyMain, options: { headerRight: dailyHeader } },
  AllDiffLevelTopic: { screen: DailyAllDiffLevelTopic },
  ...workbench?.dailyRoutes,
};

export const roadmapRoutes: RouteTable<RoadmapRoutes> = {
  RoadmapRoot: { options: hidden },
  RoadmapDetail: { options: centred },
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
