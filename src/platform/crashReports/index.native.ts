import {
  type Crashlytics,
  getCrashlytics,
  recordError,
  sendUnsentReports,
  setAttributes,
  setUserId,
} from '@react-native-firebase/crashlytics';
import * as Sentry from '@sentry/react-native';
import type { ComponentType } from 'react';

import { hasFirebase } from '../hasFirebase';
import type { CrashReports } from './types';

const RECORD_NAME = 'TavoDrawingError';

/** What becomes of a report must not stop the app. */
async function quietly(act: (crashlytics: Crashlytics) => unknown): Promise<void> {
  if (!hasFirebase) return;
  try {
    await act(getCrashlytics());
  } catch (failure) {
    console.warn('[CRASH]', failure);
  }
}

const navigation = Sentry.reactNavigationIntegration();

export const crashReports: CrashReports = {
  start({ dsn, release, dist }) {
    if (!dsn) return;
    Sentry.init({
      dsn,
      release,
      dist,
      enabled: true,
      debug: false,
      replaysSessionSampleRate: 1,
      replaysOnErrorSampleRate: 1,
      tracesSampleRate: 1,
      profilesSampleRate: 1,
      enableUserInteractionTracing: true,
      // Passwords, codes and chats are none of a crash report's business.
      integrations: [navigation, Sentry.mobileReplayIntegration({ maskAllText: true, maskAllImages: true })],
    });
  },

  wrap<Props extends object>(root: ComponentType<Props>) {
    if (!Sentry.getClient()) return root;
    return Sentry.wrap(root as ComponentType<Record<string, unknown>>) as unknown as ComponentType<Props>;
  },

  setExtras: (extras) => Sentry.getCurrentScope().setExtras(extras),

  followNavigation: (container) => navigation.registerNavigationContainer({ current: container }),

  setUser(learner, deviceId) {
    void quietly((crashlytics) => setUserId(crashlytics, learner ?? ''));
    void quietly((crashlytics) => setAttributes(crashlytics, { device_id: deviceId, parent_id: learner ?? 'unknown' }));
  },

  record(error) {
    void quietly((crashlytics) => {
      recordError(crashlytics, error, RECORD_NAME);
      sendUnsentReports(crashlytics);
    });
  },
};
