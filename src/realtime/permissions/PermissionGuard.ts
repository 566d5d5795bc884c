import { State } from '@/core/State';
import type { DevicePermissions } from '@/platform/permissions/types';

import type { PermissionChecks } from './types';

type Device = Pick<DevicePermissions, 'askMicrophone' | 'readMicrophone' | 'askNotifications'>;

interface Refused {
  microphone: boolean;
  notifications: boolean;
}

/** Knows which refused permission the learner has to be told about. */
export class PermissionGuard implements PermissionChecks {
  readonly refused = new State<Refused>({ microphone: false, notifications: false });
  private device: Device;

  constructor(device: Device) {
    this.device = device;
  }

  /** A question that could not be put counts as permission: the lesson itself will tell. */
  checkMicroPermission = async (): Promise<boolean> => {
    const answer = await this.device.askMicrophone().catch(() => 'undecided' as const);
    this.mark({ microphone: answer === 'denied' });
    return answer !== 'denied';
  };

  checkNotificationPermission = async (): Promise<boolean> => {
    const isGranted = (await this.device.askNotifications()) === 'granted';
    this.mark({ notifications: !isGranted });
    return isGranted;
  };

  /** The learner comes back, perhaps from the settings. */
  lookAgain = async (): Promise<void> => {
    const { microphone, notifications } = this.refused.get();
    if (microphone && (await this.device.readMicrophone()) === 'granted') this.mark({ microphone: false });
    if (notifications && (await this.device.askNotifications()) === 'granted') this.mark({ notifications: false });
  };

  dismiss = (permission: keyof Refused): void => this.mark({ [permission]: false });

  private mark(change: Partial<Refused>): void {
    this.refused.set({ ...this.refused.get(), ...change });
  }
}
