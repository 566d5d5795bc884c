import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { feed } from '@/daily/tab/feed';
import { useFeedLoads } from '@/daily/tab/useFeedLoads';
import { appState } from '@/platform/appState';
import { HeaderRight, TopLeftIcon, TopRightView } from '@/shell/header';

import { DailyScreen } from './DailyScreen';

const header = {
  headerTitle: () => null,
  headerShadowVisible: false,
  headerLeft: () => (
    <View style={styles.logo}>
      <TopLeftIcon />
    </View>
  ),
  headerRight: () => (
    <HeaderRight>
      <TopRightView />
    </HeaderRight>
  ),
};

/** An older form of the Topics tab. Only the workbench shows it. */
export default function DailyMain() {
  const navigation = useNavigation();
  useFeedLoads(false);
  useLayoutEffect(() => navigation.setOptions(header), [navigation]);
  useEffect(() => appState.listen((isActive) => void (isActive && feed.load(false))), []);
  return <DailyScreen />;
}

const styles = StyleSheet.create({
  /** Phones' own headers leave room at the edge. */
  logo: Platform.OS === 'web' ? { marginStart: 16 } : {},
});
