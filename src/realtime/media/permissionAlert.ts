import type { DevicePermissions } from '@/platform/permissions';
import { isSaved, save } from '@/platform/storage';
import type { TrackingEventRecord } from '@/shell/tracking';

const ALERT = 'TAVO_PERMISSION_ALERT';

/** Reports, once an installation, a learner who allows neither camera nor microphone. */
export async function sendPermissionAlertIfNeed(
  { readCamera, readMicrophone }: Pick<DevicePermissions, 'readCamera' | 'readMicrophone'>,
  track: (event: TrackingEventRecord) => void,
): Promise<void> {
  if (isSaved(ALERT)) return;
  const [cam, mic] = await Promise.all([readCamera(), readMicrophone()]);
  if (cam === 'granted' || mic === 'granted') return;
  save(ALERT, 'SENT');
  track({ event_name: ALERT, event_time: Date.now(), data: { cam, mic, reason: 'PERMISSION_DENIED' } });
}
