import type { Phone } from './phone/Phone.ts';
import { signIn } from './phone/signIn.ts';
import { expect, test } from './phone/test.ts';
import type { Service } from './service.ts';

const learner = '0900000001';
const LESSON = 'My morning routine';
const IN_THE_ROOM = "You're still in the room";
const MAY_SHOW_OVER_OTHERS = 'Display over other apps';

const ring = (service: Service) => service.control('teacher', { do: 'offer', learner });
const close = (service: Service) => service.control('teacher', { do: 'close', learner });

/** From then on pushes reach the phone. */
async function signInForPushes(phone: Phone, service: Service): Promise<void> {
  await signIn(phone, learner);
  await expect.poll(() => service.requests('/push/register')).not.toEqual([]);
}

async function answer({ notifications }: Phone): Promise<void> {
  await expect.poll(() => notifications.press('Accept')).toBe(true);
}

async function expectLesson(phone: Phone): Promise<void> {
  await expect.poll(phone.texts).toContain(LESSON);
  await expect.poll(phone.isHeard).toBe(true);
}

for (const hasVendors of [true, false]) {
  test.describe(`built ${hasVendors ? 'with' : 'without'} the vendors' settings`, () => {
    test.use({ hasVendors });
    test('the Android app rings for a learner who signs in while a teacher calls', async ({ phone, service }) => {
      await ring(service);
      await signIn(phone, learner);
      await answer(phone);
      await expectLesson(phone);
    });

    test('a call reaches the open Android app', async ({ phone, service }) => {
      await signInForPushes(phone, service);
      await ring(service);
      await answer(phone);
      await expectLesson(phone);
    });
  });
}

test('a call reaches the Android app in the background', async ({ phone, service }) => {
  await signInForPushes(phone, service);
  phone.leave();
  await ring(service);
  await answer(phone);
  await expectLesson(phone);
  expect(phone.notifications.texts()).not.toContain(LESSON);
});

test('a call reaches the closed Android app, also after others that were missed', async ({ phone, service }) => {
  await signInForPushes(phone, service);
  phone.close();
  for (const miss of [() => phone.pass(30_000), () => phone.notifications.swipe(LESSON)]) {
    await ring(service);
    await expect.poll(phone.notifications.texts).toContain(LESSON);
    await close(service);
    miss();
    await expect.poll(phone.notifications.texts).toBe('');
  }
  await ring(service);
  await answer(phone);
  await expectLesson(phone);
});

test('a call shows over the lock, without the rest of the Android app', async ({ phone, service }) => {
  await signInForPushes(phone, service);
  phone.lock();
  await ring(service);
  await expect.poll(() => phone.press('Reject')).toBe(true);
  await expect.poll(phone.texts).toBeUndefined();
  // Until then the service still holds the first call, and makes no other.
  await expect.poll(() => service.requests('/reject')).toHaveLength(1);
  await ring(service);
  await expect.poll(() => phone.press('Accept')).toBe(true);
  await expectLesson(phone);
});

test('a pressed notification opens the Android app, which shows the call', async ({ phone, service }) => {
  await signInForPushes(phone, service);
  phone.leave();
  await ring(service);
  await expect.poll(() => phone.notifications.tap(LESSON)).toBe(true);
  await expect.poll(() => phone.press('Accept')).toBe(true);
  await expectLesson(phone);
});

test('a button of a call counts even if Android has closed the app while it rang', async ({ phone, service }) => {
  await signInForPushes(phone, service);
  const ringAndClose = async () => {
    phone.leave();
    await ring(service);
    await expect.poll(phone.notifications.texts).toContain(LESSON);
    phone.close();
  };
  await ringAndClose();
  phone.notifications.press('Reject');
  await expect.poll(() => service.requests('/reject')).toHaveLength(1);
  expect(phone.notifications.texts()).toBe('');

  await ringAndClose();
  phone.notifications.tap(LESSON);
  await expect.poll(() => phone.press('Accept')).toBe(true);
  await expectLesson(phone);
  await close(service);

  await ringAndClose();
  phone.notifications.press('Accept');
  await expectLesson(phone);
  expect(phone.notifications.texts()).not.toContain(LESSON);
});

test('the Android app shows a call itself if notifications are refused', async ({ phone, service }) => {
  phone.refuse('POST_NOTIFICATIONS');
  await signInForPushes(phone, service);
  await ring(service);
  await expect.poll(() => phone.press('Accept')).toBe(true);
  await expectLesson(phone);
});

test('the learner is heard on while another app is in front, until the room closes', async ({ phone, service }) => {
  await signInForPushes(phone, service);
  await ring(service);
  await answer(phone);
  await expectLesson(phone);
  await expect.poll(phone.notifications.texts).toContain(IN_THE_ROOM);

  phone.leave();
  phone.pass(5 * 60_000);
  expect(phone.isHeard()).toBe(true);
  expect(phone.notifications.tap(IN_THE_ROOM)).toBe(true);
  await expectLesson(phone);

  phone.leave();
  await close(service);
  await expect.poll(phone.notifications.texts).toBe('');
  phone.open();
  expect(phone.isHeard()).toBe(false);
});

test('the Android app holds a lesson without the microphone, too', async ({ phone, service }) => {
  phone.refuse('RECORD_AUDIO');
  await signInForPushes(phone, service);
  await ring(service);
  await answer(phone);
  await expect.poll(phone.texts).toContain(LESSON);
  phone.leave();
  phone.open();
  await expect.poll(phone.texts).toContain(LESSON);
});

test('a question of the Android app gives way to calls, and comes back after the lesson and its popups, once', async ({
  phone,
  service,
}) => {
  const isAsked = () => phone.texts()?.includes(MAY_SHOW_OVER_OTHERS);
  const answers = async () =>
    JSON.stringify(await service.requests('/tr/auth-rec')).match(/\w+_MANAGER_OVERLAY_PERMISSION/g);
  await signInForPushes(phone, service);
  await expect.poll(isAsked).toBe(true);
  await ring(service);
  await expect.poll(isAsked).toBe(false);
  await expect.poll(() => phone.notifications.press('Reject')).toBe(true);
  await expect.poll(isAsked).toBe(true);

  await expect.poll(() => service.requests('/reject')).toHaveLength(1);
  await ring(service);
  await answer(phone);
  // The teacher is there, too.
  await expect.poll(phone.texts).toMatch(/ 24:\d\d /);

  await service.control('teacher', { do: 'close', learner, minutes: 25 });
  for (const step of ['Very good', 'Send', 'Ok', 'Skip']) {
    await expect.poll(() => !isAsked() && phone.press(step)).toBe(true);
  }
  await expect.poll(isAsked).toBe(true);
  expect(await answers()).toBeNull();
  expect(phone.press('Cancel')).toBe(true);
  await expect.poll(isAsked).toBe(false);
  await expect.poll(answers).toEqual(['CANCEL_MANAGER_OVERLAY_PERMISSION']);
});

test('the closed Android app tells what a push says, and opens by it', async ({ phone, service }) => {
  await signInForPushes(phone, service);
  phone.close();
  await service.control('push', { learner, data: { title: 'Tavo', body: 'Good news' } });
  await expect.poll(() => phone.notifications.tap('Good news')).toBe(true);
  await expect.poll(phone.texts).toContain('Everyday English');
});

test('what pushes have said goes from the Android phone with the session, and nothing more comes', async ({
  phone,
  service,
}) => {
  const say = (body: string) => service.control('push', { learner, data: { title: 'Tavo', body } });
  await signInForPushes(phone, service);
  phone.leave();
  await say('Good news');
  await expect.poll(phone.notifications.texts).toContain('Good news');
  await service.session(learner, 'revoke');
  phone.open();
  await expect.poll(phone.texts).toContain('Already a member? Log in');
  expect(phone.notifications.texts()).toBe('');
  phone.close();
  await say('More news');
  // Time enough for a closed app to start and to show it.
  await new Promise((resolve) => setTimeout(resolve, 5000));
  expect(phone.notifications.texts()).toBe('');
});
