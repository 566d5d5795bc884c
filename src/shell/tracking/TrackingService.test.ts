import { beforeEach, expect, test, vi } from 'vitest';

import { v1 } from '@/core/http';
import { session } from '@/core/session/session';
import { analytics } from '@/platform/analytics';
import { saveLastUpdateInfo, saveString, StorageKey } from '@/platform/storage';

import { TrackingService } from './TrackingService';

vi.mock('react-native', () => ({ Dimensions: { get: () => ({ width: 390, height: 844.5 }) } }));
vi.mock('@/core/config', async (original) => {
  const config = await original<typeof import('@/core/config')>();
  return { ...config, settings: { ...config.settings, marketingPrefix: { global: 'G', vietnam: 'VNM' } } };
});

const post = vi.spyOn(v1, 'post');
const logEvent = vi.spyOn(analytics, 'logEvent');
const setUser = vi.spyOn(analytics, 'setUser');
const event = { event_name: 'app_open', event_time: 5 };

beforeEach(() => {
  vi.clearAllMocks();
  post.mockResolvedValue({ error_code: 0, data: {} } as never);
});

test('an event goes out with the device that it comes from', async () => {
  saveString(StorageKey.DEVICE_ID, 'device');
  await TrackingService.log(event);
  expect(post).toHaveBeenCalledWith('/tr/auth-rec', {
    data: [event],
    client_info: expect.objectContaining({ device_id: 'device', screen_size: '390x844.5', network_type: '' }),
    nonce: expect.stringMatching(/^\d{13}$/),
  });
  expect(post.mock.calls[0]?.[1]).not.toHaveProperty('client_info.update_id');

  saveLastUpdateInfo('', '');
  await TrackingService.log(event);
  expect(post.mock.calls[1]?.[1]).toHaveProperty('client_info.update_id', '');
});

test('`log` swallows a failure, `logs` tells it, also one that came as a success', async () => {
  post.mockRejectedValue(new Error('offline'));
  await expect(TrackingService.log(event)).resolves.toBeUndefined();
  await expect(TrackingService.logs([event])).rejects.toThrow('offline');

  post.mockResolvedValue({ error_code: 7, message: 'Too many', data: {} } as never);
  await expect(TrackingService.logs([event])).rejects.toThrow('Too many');
});

test.each([
  [true, ['G_User_Pay_Test_Fail_engage_Pri_Android', 'G_User_Pay_Test_Fail_engage_Pri']],
  [false, ['VNM_User_Pay_Test_Fail_engage_Pri_Android', 'VNM_User_Pay_Test_Fail_engage_Pri']],
])('a marketing event has two names (global: %s)', async (isGlobal, names) => {
  await TrackingService.logMKT('User_Pay_Test_Fail_engage_Pricing', isGlobal);
  expect(logEvent.mock.calls.map(([name]) => name)).toEqual(names);
});

test('an event that was never agreed on has no name', async () => {
  await TrackingService.logMKT('User_Purchase_12month_Done');
  expect(logEvent).not.toHaveBeenCalled();
});

test('the outside services forget the learner with the session, also one just being told to them', async () => {
  TrackingService.setUserProperties({ id: 7, email: 'linh@tavo.example', phone: null });
  await vi.waitFor(() => expect(setUser).toHaveBeenLastCalledWith(expect.objectContaining({ id: '7', phone: '' })));

  TrackingService.setUserProperties({ id: 7, email: 'linh@tavo.example', phone: null });
  session.end();
  await new Promise((resolve) => setTimeout(resolve));
  expect(setUser).toHaveBeenLastCalledWith();
});
