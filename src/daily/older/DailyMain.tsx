import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { appState } from '@/platform/appState';
import { HeaderRight, TopLeftIcon, TopRightView } from '@/shell/header';

import { DailyContext } from '../tab/useDaily';
import { useDailyFeed } from '../tab/useDailyFeed';
import { DailyScreen } from './DailyScreen';

const header = {
  headerTitle: '',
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
  const { feed, daily } = useDailyFeed(false);
  useLayoutEffect(() => navigation.setOptions(header), [navigation]);
  useEffect(() => appState.listen((isActive) => void (isActive && feed.load(false))), [feed]);
  return (
    <DailyContext value={daily}>
      <DailyScreen />
    </DailyContext>
  );
}

const styles = StyleSheet.create({
  /** Phones' own headers leave room at the edge. */
  logo: Platform.OS === 'web' ? { marginStart: 16 } : {},
});
