import { $alert } from '@/core/notices';
import { session } from '@/core/session/session';
import { $t } from '@/i18n';
import type { DevicePermissions } from '@/platform/permissions/types';
import { getBool, saveBool } from '@/platform/storage';
import { track } from '@/shell/tracking';

const ASKED_KEY = 'ADDITIONAL_ANDROID_PERMISSION_REQUESTED';

type Device = Pick<DevicePermissions, 'askNotifications' | 'askForLessons' | 'askTracking' | 'openOverlaySettings'>;

/** From the first time that it is put to the answer, also while a lesson keeps it away. */
let overlayQuestion: Promise<void> | undefined;

session.onEnd(() => (overlayQuestion = undefined));

/** A call can ring over a lesson only when the system lets the app show over others, and that is set by hand. */
const askForOverlay = (openSettings: () => Promise<void>): Promise<void> =>
  new Promise((resolve, reject) => {
    $alert.suggest($t('permissions.title'), $t('permission.overlay.subtitle'), [
      {
        text: $t('common.cancel'),
        style: 'cancel',
        onPress: () => {
          track('CANCEL_MANAGER_OVERLAY_PERMISSION');
          reject(new Error('PERMISSION DENIED'));
        },
      },
      {
        text: $t('permissions.goToSettings'),
        onPress: () => {
          track('CLICK_MANAGER_OVERLAY_PERMISSION');
          saveBool(ASKED_KEY, true);
          openSettings().then(resolve, reject);
        },
      },
    ]);
  });

/**
 * Asks for everything that lessons and calls need, one question after another. A question that fails stops none of the
 * others, but raises at the end. The last one comes back with every call until the learner has gone to the settings, but
 * is never there twice.
 */
export async function requestAppPermissionsNeeded(device: Device): Promise<void> {
  const { number } = session;
  const failures: unknown[] = [];
  const note = (error: unknown) => void failures.push(error);
  await device
    .askNotifications()
    .then((answer) => (answer === 'granted' ? answer : device.askNotifications()))
    .catch(note);
  await device.askForLessons().catch(note);
  await device.askTracking().catch(note);
  if (failures.length > 0) throw failures.at(-1);
  if (!device.openOverlaySettings || getBool(ASKED_KEY) || number !== session.number) return;
  overlayQuestion ??= askForOverlay(device.openOverlaySettings).finally(() => (overlayQuestion = undefined));
  await overlayQuestion;
}
