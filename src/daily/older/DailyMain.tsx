import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { useTopicSchedule } from '@/booking';
import { api } from '@/core/api';
import { session } from '@/core/session/session';
import { useStateOf } from '@/core/State';
import { appState } from '@/platform/appState';
import { MQTTTopic, useMQTT } from '@/realtime';
import { HeaderRight, TopLeftIcon, TopRightView } from '@/shell/header';

import { DailyFeed } from '../tab/DailyFeed';
import { DailyContext } from '../tab/useDaily';
import { DailyScreen } from './DailyScreen';
import { useTopicLevel } from './useTopicLevel';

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
  const events = useMQTT();
  const topicLevel = useTopicLevel();
  const { sync } = useTopicSchedule();
  const [feed] = useState(() => new DailyFeed(api.common, sync));
  const state = useStateOf(feed.state);
  const daily = useMemo(() => ({ ...state, onRefreshUIBlock: feed.load }), [state, feed]);

  useLayoutEffect(() => navigation.setOptions(header), [navigation]);
  useEffect(() => void feed.load(false), [feed, topicLevel]);
  useEffect(() => {
    const load = () => void feed.load(false);
    const stops = [
      events.on(MQTTTopic.uiBlockChanged, load),
      appState.listen((isActive) => isActive && load()),
      session.onEnd(feed.clear),
    ];
    return () => stops.forEach((stop) => stop());
  }, [events, feed]);
  useFocusEffect(useCallback(() => void sync(), [sync]));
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
