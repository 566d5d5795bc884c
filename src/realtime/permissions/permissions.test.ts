import { expect, it, vi } from 'vitest';

import { alerts } from '@/core/notices';
import { session } from '@/core/session/session';
import type { PermissionAnswer } from '@/platform/permissions/types';

import { PermissionGuard } from './PermissionGuard';
import { requestAppPermissionsNeeded } from './requestAppPermissionsNeeded';

vi.mock('@/shell/tracking', () => ({ track: vi.fn() }));

const answers = (answer: PermissionAnswer) => vi.fn(async () => answer);

function device(answer: PermissionAnswer) {
  const asked: string[] = [];
  const ask = <T>(name: string, value: T) => vi.fn(async () => (asked.push(name), value));
  return {
    asked,
    askMicrophone: answers(answer),
    readMicrophone: answers(answer),
    askCamera: answers(answer),
    readCamera: answers(answer),
    askNotifications: ask('notifications', answer),
    askForLessons: ask('lessons', undefined),
    askTracking: ask('tracking', undefined),
    openOverlaySettings: ask('overlay', undefined),
  };
}

it.each([
  ['denied', false, true],
  ['undecided', true, false],
  ['granted', true, false],
] as const)('takes a device that is %s for %s', async (answer, isAllowed, isTold) => {
  const guard = new PermissionGuard(device(answer), () => true);
  expect(await guard.checkCameraPermission()).toBe(isAllowed);
  expect(guard.refused.get()).toMatchObject({ camera: isTold, microphone: false });
  expect(await guard.checkMicroPermission()).toBe(isAllowed);
  expect(guard.refused.get().microphone).toBe(isTold);
});

it('lets go by itself once the learner has changed the settings, each permission on its own', async () => {
  const phone = device('denied');
  const guard = new PermissionGuard(phone, () => true);
  await guard.checkMicroPermission();
  await guard.checkCameraPermission();
  await guard.checkNotificationPermission();
  phone.readMicrophone.mockResolvedValue('granted');
  await guard.lookAgain();
  expect(guard.refused.get()).toEqual({ microphone: false, camera: true, notifications: true });
});

it('asks about notifications only where no lesson comes in between', async () => {
  let hasLesson = true;
  const phone = device('denied');
  const guard = new PermissionGuard(phone, () => !hasLesson);
  await guard.checkNotificationPermission();
  expect(phone.asked).toEqual([]);
  hasLesson = false;
  const asked = guard.checkNotificationPermission();
  hasLesson = true;
  await asked;
  expect(guard.refused.get().notifications).toBe(false);
});

it('asks for the overlay once at a time, and nobody who has signed out meanwhile', async () => {
  const phone = device('granted');
  const ask = () => void requestAppPermissionsNeeded(phone).catch(() => undefined);
  const settle = () => new Promise((resolve) => setTimeout(resolve));
  ask();
  session.end();
  await settle();
  expect(alerts.get()).toHaveLength(0);
  ask();
  await settle();
  ask();
  await settle();
  expect(alerts.get()).toHaveLength(1);
  // The next learner is asked anew.
  session.end();
  ask();
  await settle();
  expect(alerts.get()).toHaveLength(1);
  session.end();
});

it('asks for the overlay until the learner has once gone to the settings', async () => {
  const phone = device('granted');
  const answer = async (button: number) => {
    await vi.waitFor(() => expect(alerts.get()).toHaveLength(1));
    alerts.get()[0]!.buttons[button]!.onPress!();
    alerts.set([]);
  };
  const refused = expect(requestAppPermissionsNeeded(phone)).rejects.toThrow('PERMISSION DENIED');
  await answer(0);
  await refused;
  const accepted = requestAppPermissionsNeeded(phone);
  await answer(1);
  await accepted;
  await requestAppPermissionsNeeded(phone);
  expect(phone.openOverlaySettings).toHaveBeenCalledTimes(1);
});

it('puts every question even when the first one fails, and then no overlay question', async () => {
  const phone = device('granted');
  phone.askNotifications.mockRejectedValue(new Error('no service'));
  await expect(requestAppPermissionsNeeded(phone)).rejects.toThrow('no service');
  expect(phone.asked).toEqual(['lessons', 'tracking']);
  expect(alerts.get()).toHaveLength(0);
});
