import { useStateOf } from '@/core/State';

import { chatCounters } from '../services';

/** The learner's support channel and unread notifications. */
export function useChat() {
  const { syncSummary, syncNotiStats, resetStats } = chatCounters;
  return { ...useStateOf(chatCounters.counts), syncSummary, syncNotiStats, resetStats };
}
