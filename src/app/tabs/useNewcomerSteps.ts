import { useEffect, useState } from 'react';

import { useStateOf } from '@/core/State';
import { UserInformationRequire } from '@/core/model/enums';
import type { TrialRegistration } from '@/core/model/topicRecords';
import { store, useAppSelector } from '@/core/store/store';
import { fetchMissingInformationAction } from '@/core/store/userSlice';
import { startingBlocks } from '@/newlearner';
import { MQTTTopic, useMQTT } from '@/realtime';

interface NewcomerSteps {
  /** What stands before the tabs. */
  step?: 'register' | 'setUp';
  /** Something will stand there: whoever has just signed up doesn't see the tabs flash by. */
  isAwaited: boolean;
  /** The first lesson, if one is held. */
  trial?: TrialRegistration;
}

const refresh = () =>
  Promise.all([
    store
      .dispatch(fetchMissingInformationAction())
      .unwrap()
      .catch(() => undefined),
    startingBlocks.refresh(),
  ]);

/** What a newcomer from Vietnam still has to tell or to choose. It is asked for again whenever the service says so. */
export function useNewcomerSteps(): NewcomerSteps {
  const channel = useMQTT();
  const [isKnown, setKnown] = useState(false);
  const { blocks } = useStateOf(startingBlocks.state);
  const hasToTell = useAppSelector(
    ({ USER }) => USER.missingUserInfo?.some((item) => item !== UserInformationRequire.PHONE_VERIFICATION) ?? false,
  );

  const isNameless = useAppSelector(({ USER }) => !USER.current?.name);

  useEffect(() => {
    const stops = [MQTTTopic.uiBlockChanged, MQTTTopic.connected].map((event) => channel.on(event, refresh));
    void refresh().then(() => setKnown(true));
    return () => {
      stops.forEach((stop) => stop());
      startingBlocks.forget();
    };
  }, [channel]);

  const held = blocks?.find(({ type }) => type === 'temp_topic_registration');
  const hasLesson = !blocks || held !== undefined || blocks.some(({ type }) => type === 'registered_topics');
  return {
    isAwaited: !isKnown && isNameless,
    step: !isKnown ? undefined : hasToTell ? 'register' : hasLesson ? undefined : 'setUp',
    trial: held?.temp_topic_registration_config?.user_plan.topic_registration_info,
  };
}
