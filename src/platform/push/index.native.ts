import {
  getMessaging,
  getToken,
  onMessage,
  onTokenRefresh,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';

import type { PushMessage, PushService } from './types';

export type * from './types';

type RemoteMessage = Parameters<Parameters<typeof onMessage>[1]>[0];

const read = ({ data, notification }: RemoteMessage): PushMessage => ({
  data: data as PushMessage['data'],
  notification,
});

/** Pushes of phones come through Firebase. */
export const push: PushService = {
  getToken: () => getToken(getMessaging()).catch(() => undefined),
  onTokenRefresh: (listener) => onTokenRefresh(getMessaging(), listener),
  onMessage: (listener) => onMessage(getMessaging(), (message) => listener(read(message))),
  setBackgroundMessageHandler: (handler) =>
    setBackgroundMessageHandler(getMessaging(), (message) => handler(read(message))),
  // The system itself hands links to the app.
  onLink: () => () => undefined,
};
