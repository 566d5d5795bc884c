import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { StyleSheet } from 'react-native';

import { $t } from '@/i18n';
import { Touch } from '@/ui';
import { COLOR } from '@/ui/theme';
import type { TouchProps } from '@/ui/touch/types';

import { followTabPress } from '../routes/pageFocus';
import { lookOf, TabBarIcon } from './TabBarIcon';

export const screenOptions = ({ route }: { route: { name: string } }): BottomTabNavigationOptions => ({
  tabBarButton: (button) => {
    const press: TouchProps['onPress'] = (event) => {
      followTabPress(button['aria-selected'] === true);
      button.onPress?.(event);
    };
    // Without its address: a tab is no page that a browser could open.
    return <Touch {...({ ...button, href: undefined } as TouchProps)} onPress={press} style={styles.tab} />;
  },
  tabBarIcon: (look) => <TabBarIcon route={route.name} {...look} />,
  tabBarAccessibilityLabel: $t(lookOf(route.name).label),
  tabBarActiveTintColor: COLOR.primary[500],
  tabBarInactiveTintColor: COLOR.gray[700],
  // The label is part of the icon.
  tabBarShowLabel: false,
  tabBarIconStyle: { width: '100%', height: 44 },
  tabBarLabelPosition: 'below-icon',
  headerShown: false,
});

const styles = StyleSheet.create({
  tab: { flex: 1, paddingVertical: 5 },
});
