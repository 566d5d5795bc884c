import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useCallback, useEffect, useRef } from 'react';

import { UserLevel } from '@/core/model/enums';
import type { TopicItem } from '@/core/model/topicRecords';
import { useStateOf } from '@/core/State';
import { useUserInfo } from '@/core/store/accessors';
import { placeOf } from '@/daily';
import { $router } from '@/shell/router';
import { isTablet } from '@/ui/layout/deviceLayout';
import type { LongListRef } from '@/ui/list';
import { openModals } from '@/ui/overlay/openModals';
import { useWalkthrough } from '@/ui/walkthrough';

import { runTour } from './tour';

/** Below the welcome. */
const FIRST_TOPIC = 250;

/** Once in a run of the app, whoever signs in. */
let hasRun = false;

function chooseTeacher(topic?: TopicItem): void {
  if (!topic) return;
  const { topicId, hashtagId, topicHashtagID } = placeOf(topic);
  $router.push('SelectMod', { topic, topicId, hashtagID: hashtagId, topicHashtagID });
}

/** Shows somebody whose level isn't known yet where to begin, as soon as nothing else lies over the page. */
export function useTour(list: RefObject<LongListRef | null>, isWanted: boolean, tutorialTopic?: TopicItem): void {
  const walkthrough = useWalkthrough();
  const isNew = useUserInfo()?.level === UserLevel.TEST;
  const isReady = useStateOf(walkthrough.stops).length === 2;
  const isFree = useStateOf(openModals).length === 0;
  const topic = useRef(tutorialTopic);
  useEffect(() => {
    topic.current = tutorialTopic;
  });
  useEffect(() => {
    if (!isWanted) walkthrough.leave();
  }, [walkthrough, isWanted]);
  useEffect(() => {
    if (hasRun || !isWanted || !isNew || !isReady || !isFree) return;
    hasRun = true;
    runTour(walkthrough, {
      isTablet,
      scrollDown: () => list.current?.scrollToOffset({ offset: FIRST_TOPIC, animated: true }),
      chooseTeacher: () => chooseTeacher(topic.current),
    });
  }, [walkthrough, isWanted, isNew, isReady, isFree, list]);
  // Whatever leads away from the page ends it.
  useFocusEffect(useCallback(() => walkthrough.leave, [walkthrough]));
}
