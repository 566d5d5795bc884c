import type { Page, Route } from '@playwright/test';

import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test('after a lesson come its goals and its quiz; where that fails, the teacher’s words come all the same', async ({
  page,
  service,
}) => {
  const popup = page.getByRole('dialog');
  await openAs(page, MINH);
  await page.goto('/workbench');
  await press(page, 'Ask for a lesson');
  await expect(page.getByRole('button', { name: 'Turn off microphone' })).toBeEnabled();
  await service.control('teacher', { do: 'close', minutes: 25 });
  // The rating, or the reason why the lesson is over.
  await page
    .getByRole('button', { name: /^(Close|Leave)$/ })
    .last()
    .click();

  await expect(popup).toContainText('Congratulations! You have finished the session!');
  await expect(popup.getByRole('listitem')).not.toHaveCount(0);
  await press(page, 'Ok');
  await service.fault({ path: '/quiz', method: 'POST', status: 500, body: { message: 'No quiz today' } });
  await expect(page.getByRole('button', { name: 'Review now' })).toBeVisible();
  await service.control('teacher', { do: 'review', learner: MINH });
  await press(page, 'Review now');
  await expect(page.getByRole('dialog', { name: 'Oops' })).toContainText('No quiz today');
  // The next popup comes half a second after the last one, but not over a message that must be answered.
  await page.waitForTimeout(1000);
  await expect(popup).toHaveCount(1);
  await press(page, 'OK');

  await service.control('teacher', { do: 'level', learner: MINH });
  await press(page, 'See details');
  await expect(page.frameLocator('iframe').getByText('gave you 4 out of 5')).toBeVisible();
  await expect(popup).toHaveCount(0);
  await press(page, 'Go back');
  await expect(popup).toContainText('You have leveled up');
  await press(page, 'Detail');
  await expect(popup.frameLocator('iframe').getByText('gave you 4.5 out of 5')).toBeVisible();
  await press(page, 'I understand');
  await expect(popup).toHaveCount(0);
});

test('a popup whose code can’t be had leaves the app free, and the next one comes', async ({ page, service }) => {
  let refused = 0;
  const refuse = async (route: Route) => {
    const reply = await route.fetch();
    const code = await reply.text();
    // The views themselves, and not the list of all popups.
    if (!code.includes('QuizRoomCompleted') || code.includes('levelUpGlobal'))
      return route.fulfill({ response: reply });
    refused++;
    return route.abort();
  };
  await page.route('**/*.js', refuse);
  await openAs(page, MINH);
  await service.control('teacher', { do: 'review', learner: MINH });
  // Ahead, and when it is due.
  await expect.poll(() => refused).toBeGreaterThan(1);
  await page.getByRole('tab', { name: 'Profile' }).click();

  await page.unrouteAll({ behavior: 'wait' });
  await service.control('teacher', { do: 'level', learner: MINH });
  await expect(page.getByRole('dialog')).toContainText('You have leveled up');
});

test('a demo lesson plays to its end, and then closes itself under the page that has come over it', async ({
  page,
  service,
}) => {
  await openAs(page, MINH);
  await page.goto('/workbench');
  await press(page, 'Demo lesson');
  const isPlaying = () =>
    page.locator('video').evaluateAll((videos: HTMLVideoElement[]) => videos.map(({ currentTime }) => currentTime > 1));
  await expect.poll(isPlaying).toEqual([true, true]);
  await expect(page.frameLocator('iframe').getByText('Who do you live with?')).toBeVisible();

  await service.control('link', { learner: MINH, url: 'tavo://payment/histories' });
  const over = page.getByRole('main', { name: 'Course purchase history' });
  await expect(over).toBeVisible();
  await expect(page.locator('video')).toHaveCount(0, { timeout: 20_000 });
  await expect(over).toBeVisible();
});

test('a rating whose page can’t be had closes itself, and not the page that has come over it', async ({
  page,
  service,
}) => {
  await openAs(page, MINH);
  await service.fault({ path: '/rating/*', status: 404, delayMs: 1500 });
  await page.goto('/workbench/RattingHistoryScreen?{"id":1}');
  await service.control('link', { learner: MINH, url: 'tavo://payment/histories' });
  const over = page.getByRole('main', { name: 'Course purchase history' });
  await expect(over).toBeVisible();
  await expect(page.getByText('Room not found !')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Close', includeHidden: true })).toHaveCount(0);
  await expect(over).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tablist')).toBeVisible();
});
