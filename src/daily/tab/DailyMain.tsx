import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderRight, TopRightView } from '@/shell/header';
import { I18Text, Icon, Screen } from '@/ui';
import type { LongListRef } from '@/ui/list';
import { INK } from '@/ui/theme';

import { DailyList } from './DailyList';
import { feed, useDaily } from './feed';
import { useFeedLoads } from './useFeedLoads';
import { useTabPresses } from './useTabPresses';

/** The way up comes first: what loads anew would jump under it. */
const SCROLLS_UP_FOR_MS = 300;

/**
 * The Topics tab: a list that the service composes for the learner, or why it is locked. Two presses of the tab load it
 * anew, one leads up.
 */
export default function DailyMain() {
  const { isBlockAccess } = useDaily();
  const navigation = useNavigation();
  const list = useRef<LongListRef>(null);
  useFeedLoads(true);

  useLayoutEffect(() => {
    const headerRight = () => (
      <HeaderRight>
        <TopRightView daily blockAccess={isBlockAccess} />
      </HeaderRight>
    );
    navigation.setOptions({ headerRight });
  }, [navigation, isBlockAccess]);

  const goUp = () => list.current?.scrollToOffset({ offset: 0, animated: true });
  useTabPresses((count) => {
    goUp();
    if (count > 1) setTimeout(() => void feed.load(false), SCROLLS_UP_FOR_MS);
  });
  return <Screen>{isBlockAccess ? <DailyLockedView /> : <DailyList ref={list} goUp={goUp} />}</Screen>;
}

/** In place of the topics while the learner's level is too low for them. */
const DailyLockedView = () => (
  <View style={styles.page}>
    <Icon icon="dailyBlockAccess" />
    <I18Text tx="daily.blockTitle" role="heading" size="lg" weight="bold" align="center" />
    <I18Text tx="daily.blockNote" color={INK.gray} align="center" style={styles.note} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingHorizontal: 34 },
  note: { maxWidth: 400 },
});
