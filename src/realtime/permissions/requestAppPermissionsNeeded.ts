import { $alert } from '@/core/notices';
import { $t } from '@/i18n';
import type { DevicePermissions } from '@/platform/permissions/types';
import { getBool, saveBool } from '@/platform/storage';
import { track } from '@/shell/tracking';

const ASKED_KEY = 'ADDITIONAL_ANDROID_PERMISSION_REQUESTED';

type Device = Pick<DevicePermissions, 'askNotifications' | 'askForLessons' | 'askTracking' | 'openOverlaySettings'>;

/** A call can ring over a lesson only when the system lets the app show over others, and that is set by hand. */
const askForOverlay = (openSettings: () => Promise<void>): Promise<void> =>
  new Promise((resolve, reject) => {
    $alert.show($t('permissions.title'), $t('permission.overlay.subtitle'), [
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
 * others, but raises at the end. The last one comes back with every call until the learner has gone to the settings.
 */
export async function requestAppPermissionsNeeded(device: Device): Promise<void> {
  const failures: unknown[] = [];
  const note = (error: unknown) => void failures.push(error);
  await device
    .askNotifications()
    .then((answer) => (answer === 'granted' ? answer : device.askNotifications()))
    .catch(note);
  await device.askForLessons().catch(note);
  await device.askTracking().catch(note);
  if (failures.length > 0) throw failures.at(-1);
  if (device.openOverlaySettings && !getBool(ASKED_KEY)) await askForOverlay(device.openOverlaySettings);
}
