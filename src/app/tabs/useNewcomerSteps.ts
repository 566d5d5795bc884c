import { useEffect, useState } from 'react';

import { UserInformationRequire } from '@/core/model/enums';
import type { TrialRegistration } from '@/core/model/topicRecords';
import { useStateOf } from '@/core/State';
import { store, useAppSelector } from '@/core/store/store';
import { fetchMissingInformationAction } from '@/core/store/userSlice';
import { wait } from '@/core/wait';
import { startingBlocks } from '@/newlearner';
import { MQTTTopic, useMQTT } from '@/realtime';

/** What was known before counts when the service takes longer. */
const WAITS_FOR_MS = 1500;

interface NewcomerSteps {
  /** What stands before the tabs. "check": the questions seem to be due, and the service is asked whether they are. */
  step?: 'check' | 'register' | 'setUp';
  /** The first lesson, if one is held. */
  trial?: TrialRegistration;
}

/** Ends as soon as the service has said what the learner still has to tell: the questions wait for nothing else. */
async function refresh(): Promise<void> {
  void startingBlocks.refresh();
  await store.dispatch(fetchMissingInformationAction()).catch(() => undefined);
}

/** What a newcomer from Vietnam still has to tell or to choose. It is asked for again whenever the service says so. */
export function useNewcomerSteps(): NewcomerSteps {
  const channel = useMQTT();
  const [isKnown, setKnown] = useState(false);
  const { blocks } = useStateOf(startingBlocks.state);
  const hasToTell = useAppSelector(
    ({ USER }) => USER.missingUserInfo?.some((item) => item !== UserInformationRequire.PHONE_VERIFICATION) ?? false,
  );

  useEffect(() => {
    const stops = [MQTTTopic.uiBlockChanged, MQTTTopic.connected].map((event) => channel.on(event, refresh));
    void Promise.race([refresh(), wait(WAITS_FOR_MS)]).then(() => setKnown(true));
    return () => {
      stops.forEach((stop) => stop());
      startingBlocks.forget();
    };
  }, [channel]);

  const held = blocks?.find(({ type }) => type === 'temp_topic_registration');
  // As long as nobody knows, nobody is led to a first lesson: there may be one.
  const hasLesson = !blocks || held !== undefined || blocks.some(({ type }) => type === 'registered_topics');
  const nextStep = () => {
    if (hasToTell) return isKnown ? 'register' : 'check';
    return isKnown && !hasLesson ? 'setUp' : undefined;
  };
  return {
    step: nextStep(),
    trial: held?.temp_topic_registration_config?.user_plan?.topic_registration_info,
  };
}
