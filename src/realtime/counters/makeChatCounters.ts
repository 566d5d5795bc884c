import { api } from '@/core/api';
import { session } from '@/core/session/session';
import { appState } from '@/platform/appState';
import type { PushService } from '@/platform/push/types';

import { ChatCounters } from './ChatCounters';
import { showNotice } from './showNotice';

/** The app's counters, fetched again with every push and every return to the app. */
export function makeChatCounters(pushes: Pick<PushService, 'onMessage'>): ChatCounters {
  const { syncStats, resetStats } = api.notification;
  const counters = new ChatCounters({ syncStats, resetStats, channelSummary: api.chat.channelSummary }, showNotice);
  session.onEnd(counters.clear);
  pushes.onMessage(counters.receive);
  appState.listen((isActive) => {
    if (isActive) counters.refresh();
  });
  return counters;
}
