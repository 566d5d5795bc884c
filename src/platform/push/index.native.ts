import {
  getMessaging,
  getToken,
  onMessage,
  onTokenRefresh,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import { Platform } from 'react-native';
import RNVoipPushNotification from 'react-native-voip-push-notification';

import { Signal } from '../Signal';
import type { PushMessage, PushService } from './types';

export type * from './types';

type RemoteMessage = Parameters<Parameters<typeof onMessage>[1]>[0];

const read = ({ data, notification }: RemoteMessage): PushMessage => ({
  data: data as PushMessage['data'],
  notification,
});

const voipTokens = new Signal<string>();
const voipMessages = new Signal<PushMessage>();

if (Platform.OS === 'ios') {
  RNVoipPushNotification.addEventListener('register', (token) => voipTokens.emit(token));
  RNVoipPushNotification.addEventListener('notification', (data) => voipMessages.emit({ data }));
  RNVoipPushNotification.registerVoipToken();
}

/** Pushes of phones come through Firebase. */
export const push: PushService = {
  getToken: () => getToken(getMessaging()).catch(() => undefined),
  onTokenRefresh: (listener) => onTokenRefresh(getMessaging(), listener),
  onMessage(listener) {
    const removals = [onMessage(getMessaging(), (message) => listener(read(message))), voipMessages.listen(listener)];
    return () => removals.forEach((remove) => remove());
  },
  setBackgroundMessageHandler: (handler) =>
    setBackgroundMessageHandler(getMessaging(), (message) => handler(read(message))),
  onVoipToken: voipTokens.listen,
  // The system itself hands links to the app.
  onLink: () => () => undefined,
};
