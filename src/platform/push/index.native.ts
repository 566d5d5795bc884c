import {
  getMessaging,
  getToken,
  onMessage,
  onTokenRefresh,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';

import { hasFirebase } from '../hasFirebase';
import { isLocal } from '../serviceAddress';
import { servicePush } from './servicePush';
import type { PushMessage, PushService } from './types';

export type * from './types';

type RemoteMessage = Parameters<Parameters<typeof onMessage>[1]>[0];

const read = ({ data, notification }: RemoteMessage): PushMessage => ({
  data: data as PushMessage['data'],
  notification,
});

const nothing = (): void => undefined;

const messaging = hasFirebase ? getMessaging() : undefined;

const firebasePush: PushService = {
  getToken: async () => messaging && getToken(messaging).catch(() => undefined),
  onTokenRefresh: (listener) => (messaging ? onTokenRefresh(messaging, listener) : nothing),
  onMessage: (listener) => (messaging ? onMessage(messaging, (message) => listener(read(message))) : nothing),
  setBackgroundMessageHandler(handler) {
    if (messaging) setBackgroundMessageHandler(messaging, (message) => handler(read(message)));
  },
  // The system itself hands links to the app.
  onLink: () => nothing,
};

/** Pushes of phones come through Firebase. Without it, the local service can still call an open app. */
export const push = !hasFirebase && isLocal ? servicePush : firebasePush;
