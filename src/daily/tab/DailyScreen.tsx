import { useNavigation } from '@react-navigation/native';
import { memo, useLayoutEffect, useRef } from 'react';

import { HeaderRight, TopRightView } from '@/shell/header';
import { Screen } from '@/ui';
import type { LongListRef } from '@/ui/list';

import type { DailyFeed } from './DailyFeed';
import { DailyList } from './DailyList';
import { DailyLockedView } from './DailyLockedView';
import { useDaily } from './useDaily';
import { useTabPresses } from './useTabPresses';

/** The way up comes first: what loads anew would jump under it. */
const WAY_UP = 300;

/** The topics, or why they are locked. Two presses of the tab load them anew, one leads up. */
export const DailyScreen = memo(function DailyScreen({ feed }: { feed: DailyFeed }) {
  const { isBlockAccess } = useDaily();
  const navigation = useNavigation();
  const list = useRef<LongListRef>(null);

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
    if (count > 1) setTimeout(() => void feed.load(false), WAY_UP);
  });
  return <Screen>{isBlockAccess ? <DailyLockedView /> : <DailyList ref={list} feed={feed} goUp={goUp} />}</Screen>;
});
