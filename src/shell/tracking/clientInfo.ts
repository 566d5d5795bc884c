import { Dimensions } from 'react-native';

import { device } from '@/platform/device';
import { network } from '@/platform/network';
import { getDeviceID, getLastUpdateInfo } from '@/platform/storage';

const { width, height } = Dimensions.get('window');

/** The device as every tracking request describes it. */
export async function getDeviceInfo(): Promise<Record<string, string>> {
  const update = getLastUpdateInfo();
  return {
    device_id: getDeviceID(),
    device_model: device.modelName,
    screen_size: `${width}x${height}`,
    network_type: '',
    network_provider: await network.carrier(),
    ...(update && { update_id: update.updateId, update_released_on: update.releasedOn }),
  };
}
