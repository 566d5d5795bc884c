import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';

import { HeaderRight, TopRightView } from '@/shell/header';
import { Screen } from '@/ui';
import type { LongListRef } from '@/ui/list';

import { DailyList } from './DailyList';
import { DailyLockedView } from './DailyLockedView';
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
