import {
  type BottomTabBarButtonProps,
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { enableScreens } from 'react-native-screens';

import { useTranslation } from '@/i18n';
import { TopLeftIcon, TopRightView } from '@/shell/header';
import type { TabName } from '@/shell/router';
import { useTabBarHeight } from '@/shell/tabBar/useTabBarHeight';
import { SPACE } from '@/ui/layout/space';
import { Veiled } from '@/ui/overlay/Veiled';

import type { ModalTabRef } from './ModalTab';
import { MoreTab } from './MoreTab';
import { tabLayout } from './tabLayout';
import { screenOptions } from './tabOptions';
import type { TabDefinition } from './tabSets';

// In browsers too: otherwise the tab key leads into the tabs that are out of view.
enableScreens();

const Tabs = createBottomTabNavigator();

interface TabBarProps {
  tabs: readonly TabDefinition[];
  start: TabName | undefined;
  more: RefObject<ModalTabRef | null>;
}

/** The bottom tabs. "See more" is no page: it opens the sheet above the bar. */
export function TabBar({ tabs, start, more }: TabBarProps) {
  useTranslation();
  const height = useTabBarHeight();

  const moreButton = ({ 'aria-selected': isSelected, testID }: BottomTabBarButtonProps) => (
    <MoreTab testID={testID} isFocused={isSelected === true} onPress={() => more.current?.open()} />
  );
  const ownOptions: Partial<Record<TabName, BottomTabNavigationOptions>> = {
    GetStarted: {
      headerShown: true,
      headerTitle: () => null,
      headerLeft: () => <TopLeftIcon />,
      headerRight: () => (
        <Veiled>
          <TopRightView />
        </Veiled>
      ),
      headerLeftContainerStyle: styles.header,
      headerRightContainerStyle: styles.header,
    },
    Profile: { tabBarButtonTestID: 'ProfileTab' },
    More: { tabBarButtonTestID: 'tabbar.more', tabBarButton: moreButton },
  };
  return (
    <Tabs.Navigator
      id="Tabbar"
      initialRouteName={start}
      screenOptions={(props) => ({ ...screenOptions(props), tabBarStyle: { height } })}
      screenLayout={(tab) => <Veiled style={styles.page}>{tabLayout(tab)}</Veiled>}
    >
      {tabs.map(({ name, screen }) => (
        <Tabs.Screen key={name} name={name} component={screen} options={ownOptions[name]} />
      ))}
    </Tabs.Navigator>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: SPACE.page },
  page: { flex: 1 },
});
