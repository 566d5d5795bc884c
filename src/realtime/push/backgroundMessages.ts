import type { PushMessage } from '@/platform/push';

import type { CallManager } from '../calls/types';
import { pushNotice } from '../counters/pushNotice';
import { showNotice } from '../counters/showNotice';
import { LESSON_CALL } from './lessonCall';

const CALLS = [LESSON_CALL, 'PRIVATE_ROOM_CALLING'];

/** What a push does while the app is in the background or closed: a call rings, anything else becomes a notification. */
export const backgroundMessages =
  (calls: Pick<CallManager, 'start' | 'handleRemoteMessage'>) =>
  async (message: PushMessage): Promise<void> => {
    const { data } = message;
    if (!data) return;
    if (!CALLS.includes(data.action ?? '')) return showNotice(pushNotice(message));
    calls.start();
    calls.handleRemoteMessage(message);
  };
