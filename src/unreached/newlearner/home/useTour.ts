import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useCallback, useEffect, useRef } from 'react';
import { Dimensions } from 'react-native';

import { UserLevel } from '@/core/model/enums';
import { useStateOf } from '@/core/State';
import { useUserInfo } from '@/core/store/accessors';
import { placeOf } from '@/daily';
import { $router } from '@/shell/router';
import { useTabBarHeight } from '@/shell/tabBar/useTabBarHeight';
import { isTablet } from '@/ui/layout/deviceLayout';
import type { LongListRef } from '@/ui/list';
import { openModals } from '@/ui/overlay/openModals';
import { useWalkthrough } from '@/ui/walkthrough';

import type { HomeRow } from './rowsOf';
import { runTour } from './tour';

/** Below the welcome. */
const FIRST_TOPIC = 250;

const isFirst = (row: HomeRow): boolean => row.kind === 'topics' && row.isTutorial === true;

/** Once in a run of the app, whoever signs in. */
let hasRun = false;

function chooseTeacher(rows: readonly HomeRow[]): void {
  const row = rows.find(isFirst);
  const topic = row?.kind === 'topics' ? row.topics[0] : undefined;
  if (!topic) return;
  const { topicId, hashtagId, topicHashtagID } = placeOf(topic);
  $router.push('SelectMod', { topic, topicId, hashtagID: hashtagId, topicHashtagID });
}

/** Shows somebody whose level isn't known yet where to begin, as soon as nothing else lies over the page. */
export function useTour(list: RefObject<LongListRef | null>, rows: readonly HomeRow[], isWanted: boolean): void {
  const walkthrough = useWalkthrough();
  const isNew = useUserInfo()?.level === UserLevel.TEST;
  const isReady = useStateOf(walkthrough.stops).length === 2;
  const isFree = useStateOf(openModals).length === 0;
  const tabBarHeight = useTabBarHeight();
  const latest = useRef(rows);
  useEffect(() => {
    latest.current = rows;
  });
  useEffect(() => {
    if (!isWanted) walkthrough.leave();
  }, [walkthrough, isWanted]);
  useEffect(() => {
    if (hasRun || !isWanted || !isNew || !isReady || !isFree) return;
    hasRun = true;
    const scrollDown = () =>
      walkthrough.stops
        .get()
        .at(-1)
        ?.view.current?.measureInWindow((_x, y, _width, height) => {
          const isSeenThere = y + height - FIRST_TOPIC < Dimensions.get('window').height - tabBarHeight;
          if (isSeenThere) return list.current?.scrollToOffset({ offset: FIRST_TOPIC, animated: true });
          // In a low window the card's picture takes all the room: its lower end matters.
          list.current?.scrollToIndex({ index: latest.current.findIndex(isFirst), viewPosition: 1, animated: true });
        });
    runTour(walkthrough, {
      isTablet,
      scrollDown,
      chooseTeacher: () => chooseTeacher(latest.current),
    });
  }, [walkthrough, isWanted, isNew, isReady, isFree, list, tabBarHeight]);
  // Whatever leads away from the page ends it.
  useFocusEffect(useCallback(() => walkthrough.leave, [walkthrough]));
}
