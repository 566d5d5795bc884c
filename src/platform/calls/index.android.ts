import { createAudioPlayer } from 'expo-audio';
import { AppState, Image } from 'react-native';
import notifee, {
  AndroidCategory,
  AndroidImportance,
  AndroidVisibility,
  AuthorizationStatus,
  type Event,
  EventType,
} from 'react-native-notify-kit';

import { Ringing } from './Ringing';
import { ringingCalls } from './ringingCalls';
import type { CallFacility, RingingCall } from './types';

export type * from './types';

const ANSWER = 'answer';
const DECLINE = 'decline';

const WAITS_FOR_PICTURE_MS = 1000;

/** Shows `CallingApp` over a locked phone: see `modules/call-screen`. */
const CALL_SCREEN = 'com.tavo.callscreen.CallActivity';

/** Android knows a sound by its name alone. */
const soundName = (file: string): string => file.replace(/\.\w+$/, '');

/** The library takes whole pairs only, and no zero; nobody feels one millisecond. */
const inPairs = (vibration: number[]): number[] => {
  const times = vibration.map((time) => time || 1);
  return times.length % 2 === 0 ? times : [...times, 1];
};

const ringing = new Ringing();

/** Android may close the app while it rings. The notification stays, and the call takes it over when found again. */
const idOf = ({ roomId, uuid }: RingingCall): string => roomId ?? uuid;

const callOf = (id: string): RingingCall | undefined => {
  const call = ringing.get();
  return call && idOf(call) === id ? call : undefined;
};

/** The notification of the last call that rang in this run of the app. */
let lastId: string | undefined;

/** What the learner pressed on a call of an earlier run, before this one has found it. */
let early: Event | undefined;

let silence: (() => void) | undefined;

ringing.changed.listen(() => {
  silence?.();
  silence = undefined;
});

/** Before Android 13 a notification that the learner has refused is dropped without a word. */
async function checkNotifications(channelId: string): Promise<void> {
  const { authorizationStatus } = await notifee.getNotificationSettings();
  const isRefused = authorizationStatus !== AuthorizationStatus.AUTHORIZED;
  if (isRefused || (await notifee.isChannelBlocked(channelId))) throw new Error('Notifications are refused');
}

/** The library rings only when it has the picture, which on a bad line takes it up to ten seconds. */
const isAtHand = (image: string): Promise<boolean> => {
  const late = new Promise<boolean>((resolve) => setTimeout(resolve, WAITS_FOR_PICTURE_MS, false));
  return Promise.race([Image.prefetch(image).catch(() => false), late]);
};

async function notify(call: RingingCall): Promise<void> {
  const { image, timeout, options } = call;
  const id = idOf(call);
  await checkNotifications(options.channelId);
  const picture = (await isAtHand(image)) && { largeIcon: image };
  if (!callOf(id)) return;
  await notifee.displayNotification({
    id,
    title: options.notificationTitle,
    body: options.notificationBody,
    android: {
      channelId: options.channelId,
      category: AndroidCategory.CALL,
      importance: AndroidImportance.HIGH,
      visibility: AndroidVisibility.PUBLIC,
      smallIcon: options.notificationIcon,
      ...picture,
      sound: soundName(options.notificationSound),
      loopSound: true,
      ongoing: true,
      // Whoever taps it only wants to see who calls.
      autoCancel: false,
      timeoutAfter: timeout,
      fullScreenAction: { id: 'default', launchActivity: CALL_SCREEN },
      actions: [
        { title: options.declineText, pressAction: { id: DECLINE } },
        { title: options.answerText, pressAction: { id: ANSWER, launchActivity: 'default' } },
      ],
    },
  });
  // By now the call may be over.
  if (!callOf(id)) await notifee.cancelDisplayedNotification(id);
}

/** Without a notification the app rings itself, but only while the learner is in it. */
function ringInApp(uuid: string): void {
  if (ringing.get()?.uuid !== uuid) return;
  if (AppState.currentState === 'active') {
    const tone = createAudioPlayer(require('../../../assets/notifications/ringing_3.wav'));
    tone.loop = true;
    tone.play();
    silence = () => tone.remove();
  }
  ringing.showInApp(uuid);
}

function heed({ type, detail }: Event, { uuid }: RingingCall): void {
  const button = type === EventType.ACTION_PRESS ? detail.pressAction?.id : undefined;
  if (button === ANSWER) ringing.answer(uuid);
  if (button === DECLINE) ringing.end(uuid, 'declined');
  if (type === EventType.PRESS) ringing.showInApp(uuid);
  if (type === EventType.DISMISSED) ringing.dismiss(uuid);
}

async function hearNotification(event: Event): Promise<void> {
  const id = event.detail.notification?.id ?? '';
  const call = callOf(id);
  if (call) return heed(event, call);
  if (id === lastId || ![EventType.PRESS, EventType.ACTION_PRESS].includes(event.type)) return;
  early = event;
  if (event.type === EventType.ACTION_PRESS) await notifee.cancelDisplayedNotification(id);
}

notifee.onForegroundEvent((event) => void hearNotification(event));
notifee.onBackgroundEvent(hearNotification);

/** Android rings with a notification, which fills the screen of a locked phone. */
export const calls: CallFacility = {
  ...ringingCalls(ringing),
  createChannels(channels) {
    for (const { id, name, sound, isUrgent, vibration } of channels) {
      void notifee.createChannel({
        id,
        name,
        sound: soundName(sound),
        importance: isUrgent ? AndroidImportance.HIGH : AndroidImportance.DEFAULT,
        vibration: true,
        vibrationPattern: inPairs(vibration),
        visibility: AndroidVisibility.PUBLIC,
      });
    }
  },
  async show(call) {
    const id = idOf(call);
    const pressed = early?.detail.notification?.id === id ? early : undefined;
    early = undefined;
    lastId = id;
    ringing.show(call);
    silence = () => void notifee.cancelDisplayedNotification(id);
    if (pressed) heed(pressed, call);
    if (callOf(id)) await notify(call).catch(() => ringInApp(call.uuid));
  },
};
