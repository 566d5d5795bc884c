import { device } from '@/platform/device';
import { getDeviceID } from '@/platform/storage';

/** Sent with every sign-in, so that the service knows the device that it gave tokens to. */
export const deviceFields = () => ({ device_model: device.modelName, device_id: getDeviceID() });
