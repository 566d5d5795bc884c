import { AppState } from 'react-native';

import { api } from '@/core/api';
import { session } from '@/core/session/session';
import { store } from '@/core/store/store';
import type { PushService } from '@/platform/push/types';

import { ChatCounters } from './ChatCounters';
import { showNotice } from './showNotice';

const learnerId = (): number | undefined => store.getState().USER.current?.id;

/** The app's counters: fetched for each learner, and again with every push and every return to the app. */
export function makeChatCounters(pushes: Pick<PushService, 'onMessage'>): ChatCounters {
  const { syncStats, resetStats } = api.notification;
  const counters = new ChatCounters({ syncStats, resetStats, channelSummary: api.chat.channelSummary }, showNotice);
  session.onEnd(counters.clear);
  pushes.onMessage((message) => {
    if (learnerId()) counters.receive(message);
  });
  AppState.addEventListener('change', (state) => {
    if (state === 'active' && learnerId()) void counters.syncNotiStats();
  });

  let current: number | undefined;
  const followLearner = () => {
    const id = learnerId();
    if (id === current) return;
    current = id;
    if (!id) return;
    void counters.syncSummary();
    void counters.syncNotiStats();
  };
  followLearner();
  store.subscribe(followLearner);
  return counters;
}
