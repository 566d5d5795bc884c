import type { Page } from '@playwright/test';

import { inRoom, openInRoom, ROOMS } from './groupTalk.ts';
import { expectFlow, watchMedia } from './media.ts';
import type { Phone } from './phone/Phone.ts';
import { signIn } from './phone/signIn.ts';
import { expect, test } from './phone/test.ts';
import type { Service } from './service.ts';

const LINH = '0900000001';
const LINH_ID = 1001;
const MINH = '0900000004';
const MICROPHONE = 'Turn on microphone';

test.use({ isOnCamera: true });

const button = (page: Page, name: string) => page.getByRole('button', { name });

async function answerCall(phone: Phone, service: Service): Promise<void> {
  await signIn(phone, LINH);
  await service.control('teacher', { do: 'offer', learner: LINH });
  await expect.poll(() => phone.notifications.press('Accept')).toBe(true);
}

test('the Android app and the teacher hear and see each other, also after a look at another app', async ({
  page,
  phone,
  service,
}) => {
  await watchMedia(page);
  await page.goto('/teacher');
  await answerCall(phone, service);
  await button(page, 'Accept Linh').click();
  await expect.poll(() => phone.press('Ok')).toBe(true);
  const bothHearAndSee = () => Promise.all([page, phone].map((side) => expectFlow(side)));
  await bothHearAndSee();
  phone.leave();
  await expectFlow(page, 8000, ['sound']);
  phone.open();
  await bothHearAndSee();
});

test('in a group room the Android app and a browser hear each other', async ({ page, phone }) => {
  await watchMedia(page);
  await openInRoom(page, MINH, ROOMS.own);
  await inRoom(page, LINH, 'join', ROOMS.own);
  await inRoom(page, MINH, 'speaking-invitations/create', ROOMS.own, { target_user_id: LINH_ID });
  await inRoom(page, LINH, 'speaking-invitations/accept', ROOMS.own);
  await signIn(phone, LINH);
  for (const way of ['See more', 'Group Talk', MICROPHONE]) await expect.poll(() => phone.press(way)).toBe(true);
  await button(page, MICROPHONE).click();
  await Promise.all([page, phone].map((side) => expectFlow(side, 8000, ['sound'])));
});

/** From now on the service names this id for the voice engine. */
async function nameEngine(service: Service, id: string): Promise<void> {
  const path = '/v1.2/configurations';
  const usual = await (await fetch(`${service.url}${path}`)).text();
  await service.fault({ path, status: 200, body: JSON.parse(usual.replace('"local"', `"${id}"`)), times: 99 });
}

test('with the id of a cloud the Android app speaks through it', async ({ phone, service }) => {
  await nameEngine(service, '0123456789abcdef0123456789abcdef');
  await answerCall(phone, service);
  await expect.poll(phone.isHeard).toBe(true);
  expect(phone.connections()).toEqual([]);
});

test('the Android app tells in the lesson that its voice engine refuses to start', async ({ phone, service }) => {
  await nameEngine(service, 'mistyped');
  await answerCall(phone, service);
  await expect.poll(phone.texts).toContain("The sound can't start.");
  expect(phone.isHeard()).toBe(false);
});
