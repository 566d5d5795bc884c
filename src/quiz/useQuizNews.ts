import { useEffect } from 'react';

import { renewQueries } from '@/core/queries/renewQueries';
import { MQTTTopic, useMQTT } from '@/realtime';

/** Lists and cards that show the quiz as still to be done ask anew once it is. */
export function useQuizNews(isCompleted: boolean): void {
  const events = useMQTT();
  useEffect(() => {
    if (!isCompleted) return;
    void renewQueries(['Daily_Topic_Not_Done_Quiz']);
    events.manualPushEvent(MQTTTopic.uiBlockChanged);
  }, [events, isCompleted]);
}
