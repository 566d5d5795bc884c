import { useEffect } from 'react';

import { renewQueries } from '@/core/queries/renewQueries';
import { MQTTTopic, useMQTT } from '@/realtime';

/** What shows the quiz as still to be done asks anew once it is: the list of such topics, and the learner's course. */
export function useTellQuizDone(isCompleted: boolean): void {
  const events = useMQTT();
  useEffect(() => {
    if (!isCompleted) return;
    void renewQueries(['Daily_Topic_Not_Done_Quiz']);
    events.manualPushEvent(MQTTTopic.uiBlockChanged);
  }, [events, isCompleted]);
}
