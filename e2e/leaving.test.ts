import type { Page } from '@playwright/test';

import { openAs } from './openAs.ts';
import type { Service } from './service.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function askForLesson(page: Page): Promise<void> {
  await page.goto('/workbench');
  await button(page, 'Ask for a lesson').click();
}

async function startLesson(page: Page): Promise<void> {
  await openAs(page, MINH);
  await askForLesson(page);
}

/** The teacher is there, and the lesson's time runs. */
const lessonRuns = (page: Page) => expect(page.getByRole('timer')).toHaveText(/^2[34]:/);

const close = (service: Service, reason_code = '') => service.control('teacher', { do: 'close', reason_code });

const ratings = async (service: Service) =>
  (await service.requests('/rating/moderator')).flatMap(({ method, body }) => (method === 'POST' ? [body] : []));

test('a lesson ends with a report on its way, and with stars that are sent until they arrive', async ({
  page,
  service,
}) => {
  await startLesson(page);
  await lessonRuns(page);
  await button(page, 'What are you having problems with?').click();
  const report = page.getByRole('dialog', { name: 'What are you having problems with?' });
  await report.getByRole('checkbox', { name: 'Something else' }).click();
  await report.getByRole('button', { name: 'Send' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await report.getByPlaceholder('Enter reason').fill('A lot of noise');
  // Ticked anew it shows what will be sent.
  await report.getByRole('checkbox', { name: 'Something else' }).uncheck();
  await report.getByRole('checkbox', { name: 'Something else' }).check();
  await expect(report.getByPlaceholder('Enter reason')).toHaveValue('A lot of noise');

  await close(service);
  await expect(page.getByText('The class has ended.')).toBeVisible();
  const refusal = { error_code: 9, message: 'Try again.' };
  await service.fault({ path: '/report/issues', status: 200, body: refusal, times: 1 });
  await report.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByText('Try again.')).toBeVisible();
  await report.getByRole('button', { name: 'Send' }).click();
  await expect(report).toBeHidden();
  expect((await service.requests('/report/issues')).at(-1)?.body).toMatchObject({
    reasons: [{ reason_detail: 'A lot of noise' }],
  });

  await page.getByRole('radio', { name: 'Very bad' }).click();
  await page.getByRole('checkbox', { name: 'Unfriendly' }).click();
  await page.getByRole('radio', { name: 'Very good' }).click();
  await page.getByRole('checkbox', { name: 'Made me laugh' }).click();
  await page.getByRole('checkbox', { name: 'Friendly' }).click();
  await page.getByLabel('Share with us!').fill('See you soon');
  await service.fault({ path: '/rating/moderator', method: 'POST', status: 500, times: 2 });
  await button(page, 'Send').click();
  await expect(button(page, 'Send')).toBeEnabled();
  // What has changed since is another rating.
  await page.getByLabel('Share with us!').fill('See you');
  await button(page, 'Send').click();
  await expect(page.getByText('Thank you for your rating!')).toBeVisible();
  await expect(page.getByRole('tab', { selected: true, name: 'Topics' })).toBeVisible();
  const [first, second, changed, ...others] = await ratings(service);
  expect(first).toMatchObject({ score: 5, comments: [53, 50], other_comment: 'See you soon' });
  expect([second, others]).toEqual([first, []]);
  expect(changed).toMatchObject({ score: 5, other_comment: 'See you' });
  expect(changed).not.toHaveProperty('nonce', (first as { nonce: string }).nonce);
});

test('whoever leaves is asked first, and can rate the teacher over the next page', async ({ page, service }) => {
  await startLesson(page);
  await lessonRuns(page);
  await button(page, 'Leave room').click();
  const question = page.getByRole('dialog', { name: 'Leave room' });
  await expect(question).toContainText('You will be deducted from the session');
  await question.getByRole('button', { name: 'Stay in room' }).click();
  await expect(question).toBeHidden();
  await lessonRuns(page);

  await service.fault({ path: '/rooms/leave', times: 1, delayMs: 1500 });
  await button(page, 'Leave room').click();
  await question.getByRole('button', { name: 'Leave room' }).click();
  await expect(page.getByRole('progressbar', { name: 'Loading...' })).toBeVisible();
  const rating = page.getByRole('dialog', { name: 'The class has ended.' });
  await expect(rating).toBeVisible();
  await service.control('link', { learner: MINH, url: 'tavo://payment/histories' });
  await expect(page).toHaveTitle(/Course purchase history/);
  await rating.getByRole('radio', { name: 'Good', exact: true }).click();
  await rating.getByRole('button', { name: 'Send' }).dblclick();
  await expect(rating).toBeHidden();
  await expect(page).toHaveTitle(/Course purchase history/);
  expect(await ratings(service)).toHaveLength(1);
});

test('a room that closes before the teacher has come tells why, and takes the question back', async ({
  page,
  service,
}) => {
  await service.control('teacher', { auto: false });
  await startLesson(page);
  await expect(page.getByText('Calling your teacher...')).toBeVisible();
  await service.control('teacher', { do: 'offer' });
  await expect(page.getByRole('timer')).toHaveText('25:00');
  await button(page, 'Leave room').click();
  await expect(page.getByRole('dialog')).toContainText('You will not be able to join another room in 60s');

  const [accept] = await service.requests('/rooms/accept');
  const { room_id } = accept!.body as { room_id: string };
  // The end of another room changes nothing here.
  const payload = { id: 'another', reason: { vi: '', en: '' }, reason_code: 'mod_out' };
  await service.control('publish', { topic: `room/${room_id}/room_closed`, payload });
  await close(service, 'pending_timeup');
  await expect(page.getByRole('dialog', { name: 'Sorry, all of our Teachers are busy' })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await button(page, 'Leave').click();
  await expect(page.getByRole('tab', { selected: true, name: 'Topics' })).toBeVisible();
  expect(await service.requests('/rooms/leave')).toEqual([]);
});

/** The app in one more tab of the same browser. */
async function openTab(page: Page): Promise<Page> {
  const tab = await page.context().newPage();
  await tab.goto('/');
  await tab.getByRole('tablist').waitFor();
  return tab;
}

test('a lesson stays in its tab over a reload, and goes on in one of the others when that is closed', async ({
  page,
}) => {
  await openAs(page, MINH);
  const before = await openTab(page);
  await askForLesson(page);
  await lessonRuns(page);
  const tabs = [before, await openTab(page)];
  await page.reload();
  await lessonRuns(page);
  await page.close();

  const inLesson = async () => {
    const areIn = await Promise.all(tabs.map((tab) => button(tab, 'Leave room').isVisible()));
    return tabs.filter((_, index) => areIn[index]);
  };
  await expect.poll(inLesson).toHaveLength(1);
  const [heir] = await inLesson();
  await lessonRuns(heir!);
  await button(heir!, 'Leave room').click();
  await heir!.getByRole('dialog').getByRole('button', { name: 'Leave room' }).click();
  await heir!.getByRole('dialog', { name: 'The class has ended.' }).waitFor();
  const other = tabs.find((tab) => tab !== heir)!;
  await askForLesson(other);
  await lessonRuns(other);
});

test('a lesson that goes on on another device is over in this browser', async ({ page, browser, baseURL, service }) => {
  await startLesson(page);
  await lessonRuns(page);
  const tab = await openTab(page);
  const other = await browser.newPage({ baseURL, locale: 'en-US', permissions: ['microphone'] });
  await openAs(other, MINH);
  await expect(page.getByRole('dialog', { name: 'You are joining the room on another device' })).toBeVisible();
  await button(page, 'Leave').click();
  await expect(page.getByRole('tab', { selected: true, name: 'Topics' })).toBeVisible();
  await page.close();
  // By then the tab would have taken up a lesson that has lost its place.
  await tab.waitForTimeout(6000);
  await lessonRuns(other);
  await expect(button(tab, 'Leave room')).toBeHidden();
  expect(await service.requests('/rooms/leave')).toEqual([]);
  await other.close();
});
