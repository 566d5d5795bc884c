import { getDeviceID } from '@/platform/storage';

import { v1 } from '../http';

export const push = {
  registerPushKit: (fields: { pushkit_token: string }) =>
    v1.post('/user/push/pushkit/register', { ...fields, device_id: getDeviceID() }),
  registerAPNS: (fields: { fcm_token: string }) =>
    v1.post('/user/push/register', { ...fields, device_id: getDeviceID() }),
  unregisterPushKit: (fields: { pushkit_token: string }) => v1.post('/user/push/pushkit/unregister', fields),
  unregisterAPNS: (fields: { fcm_token: string }) => v1.post('/user/push/unregister', fields),
};
