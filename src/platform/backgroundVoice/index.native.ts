import { AppState, Platform } from 'react-native';
import notifee, { AndroidDefaults, AndroidImportance } from 'react-native-notify-kit';

import { permissions } from '../permissions';
import type { KeepVoice } from './types';
import { VoiceService } from './VoiceService';

const ID = 'voice';
/** Seen, and not heard in the lesson. */
const importance = AndroidImportance.LOW;
/** A service ends in its own time, and takes the next one with it if that starts too soon. */
const ENDED_AFTER_MS = 1000;

function makeService(): VoiceService {
  let end = (): void => undefined;
  let talk = Promise.resolve();
  // As long as this lasts, timers run in the background, too. Its call may come when the talk is already over.
  notifee.registerForegroundService(() => talk);
  const service = new VoiceService({
    isInFront: () => AppState.currentState === 'active',
    async isAllowed() {
      await notifee.createChannel({ id: ID, name: 'Room', importance });
      return (await permissions.readMicrophone()) === 'granted';
    },
    async start(notice) {
      talk = new Promise((resolve) => (end = resolve));
      await notifee.displayNotification({
        id: ID,
        title: 'Tavo',
        body: notice,
        android: {
          channelId: ID,
          asForegroundService: true,
          smallIcon: 'notification_icon',
          // Before Android 8 channels say nothing.
          importance,
          defaults: [AndroidDefaults.LIGHTS],
        },
      });
    },
    async stop() {
      await notifee.stopForegroundService();
      end();
      await new Promise((resolve) => setTimeout(resolve, ENDED_AFTER_MS));
    },
  });
  AppState.addEventListener('change', () => service.follow());
  return service;
}

export const keepVoice: KeepVoice = Platform.OS === 'android' ? makeService().keep : () => undefined;
