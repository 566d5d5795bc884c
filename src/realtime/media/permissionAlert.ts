import type { DevicePermissions } from '@/platform/permissions';
import { isSaved, save } from '@/platform/storage';
import type { Track } from '@/shell/tracking';

const ALERT = 'TAVO_PERMISSION_ALERT';

/** Reports, once an installation, a learner who allows neither camera nor microphone. */
export async function sendPermissionAlertIfNeed(
  { readCamera, readMicrophone }: Pick<DevicePermissions, 'readCamera' | 'readMicrophone'>,
  track: Track,
): Promise<void> {
  if (isSaved(ALERT)) return;
  const [cam, mic] = await Promise.all([readCamera(), readMicrophone()]);
  if (cam === 'granted' || mic === 'granted') return;
  save(ALERT, 'SENT');
  track(ALERT, { cam, mic, reason: 'PERMISSION_DENIED' });
}
