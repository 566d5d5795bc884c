/*
 * Follows new learners from an ordered first lesson to a paid or a lapsed one, and checks what
 * "Get started" shows on the way. The orders are made before the app opens, and later changes come
 * from the service while the page stays open, so most checks wait for the page to follow without a
 * reload. The small helpers return locators, which look at the page anew on each check.
 */
import type { Page } from '@playwright/test';

import { openAs } from './openAs.ts';
import { openNewcomer } from './openNewcomer.ts';
import { orderFirstLesson } from './orderFirstLesson.ts';
import { expect, test } from './test.ts';

const HOA = '0900000006';
const NEW = 'new@tavo.example';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const openTab = (page: Page) => page.getByRole('tab', { selected: true });
const pay = (page: Page) => button(page, 'Pay for your trial session!');

test('a booked first lesson stands in "Get started", with the time that it has', async ({ page }) => {
  await openAs(page, HOA);
  await expect(page.getByText('At the airport')).toBeVisible();
  // A missing time read as zero would be shown as a date in 1970.
  await expect(page.getByText('1970')).toHaveCount(0);
});

test('an unpaid first lesson counts down, and once it is paid it is simply booked', async ({ page, service }) => {
  await orderFirstLesson(page, NEW);
  await openAs(page, NEW);
  const timer = page.getByRole('timer');
  await expect(timer).toHaveText(/^29 : \d\d$/);
  // Reads the text once and waits until the timer shows another, which proves that it runs.
  await expect(timer).not.toHaveText((await timer.textContent()) ?? '');
  await pay(page).click();
  await expect(page.getByRole('tablist')).toHaveCount(0);
  // Leaving the payment without paying has to lead back to the same lesson.
  await page.goBack();
  await expect(page.getByText('The best meal of my life')).toBeVisible();

  // Changes the order at the service while the page is open. The button to pay has to go by
  // itself, and the lesson has to stay.
  await service.control('purchase', { learner: NEW, status: 3 });
  await expect(pay(page)).toHaveCount(0);
  await expect(page.getByText('The best meal of my life')).toBeVisible();
});

test('the home of new learners counts down, too, and shows the lesson once it is paid', async ({ page, service }) => {
  await orderFirstLesson(page, NEW);
  await openAs(page, NEW);
  await page.goto('/workbench/GlobalAfterScheduleTopicView');
  await button(page, 'Close').click();
  const timer = page.getByRole('timer');
  await expect(timer).toHaveText(/^29 : \d\d$/);
  await expect(timer).not.toHaveText((await timer.textContent()) ?? '');
  await service.control('purchase', { learner: NEW, status: 3 });
  await expect(page.getByRole('heading', { name: 'Your trial class' })).toBeVisible();
  await expect(timer).toHaveCount(0);
});

test('a first lesson that nobody pays for in time is chosen anew, and not before', async ({ page, service }) => {
  // Installed before the app opens, so that its timers can be moved ahead below.
  await page.clock.install();
  await orderFirstLesson(page, NEW);
  await openAs(page, NEW);
  await expect(page.getByRole('timer')).toHaveText(/^29 :/);

  await test.step('the device thinks that an hour has passed', async () => {
    const timer = page.getByRole('timer');
    const before = (await timer.textContent()) ?? '';
    // An hour is more than the 29 minutes left, so a timer that trusted the device would be over.
    // It must change and still show twenty-odd minutes.
    await page.clock.fastForward('01:00:00');
    await expect(timer).not.toHaveText(before);
    // The service knows better.
    await expect(timer).toHaveText(/^2\d : /);
    await expect(pay(page)).toBeVisible();
  });

  // Now the service itself shortens the time, and the offer to pay has to end.
  await service.control('purchase', { learner: NEW, expires_in: 1 });
  await expect(pay(page)).toHaveCount(0);
  await expect(page.getByRole('tablist')).toHaveCount(0);
});

test('after a reload no tabs flash up before the first lesson is set up', async ({ page, service }) => {
  await openNewcomer(page, 'abroad');
  await service.fault({ path: '/configurations/ui-blocks', delayMs: 800 });
  // The wait is set up before the reload, or the request could be missed. The delay of 800 ms then
  // leaves the page without its blocks for the next check.
  await Promise.all([page.waitForRequest(/ui-blocks\?source=get_started/), page.reload()]);
  // Counts once, at this very moment. A check that retries would wait for the tabs to vanish and
  // so overlook the flash.
  expect(await page.getByRole('tablist').count()).toBe(0);
  await expect(button(page, "Let's set up your Trial Session!")).toBeVisible();
});

test('a voucher that comes before the first connection to the events is not missed', async ({ page, service }) => {
  // Read anew for each connection: while it is true the socket is closed at once, and later
  // attempts go through. The voucher is given in between, so no event can bring it.
  let isCut = true;
  await page.routeWebSocket(/mqtt/, (socket) => void (isCut ? socket.close() : socket.connectToServer()));
  const learner = 'emma@tavo.example';
  await openAs(page, learner);
  await expect(page.getByText('Choose Topic')).toBeVisible();
  await service.control('trial', { learner, voucher: { code: 'TAVO20', value: 20 } });
  isCut = false;
  await expect(button(page, 'Upgrade with Voucher')).toBeVisible();
});

test('without a connection nobody is led to a first lesson who may have one', async ({ page }) => {
  const blocks = /ui-blocks\?source=get_started/;
  await orderFirstLesson(page, NEW);
  // An answer that fails is not an answer that there is no lesson. The app has to offer another
  // try, which then finds the unpaid one.
  await page.route(blocks, (route) => route.abort());
  await openAs(page, NEW);
  await expect(button(page, 'Retry')).toBeVisible();
  await page.unroute(blocks);
  await button(page, 'Retry').click();
  await expect(pay(page)).toBeVisible();
});

test('the tabs are out of reach while a newcomer has something to tell', async ({ page, service }) => {
  await openAs(page, HOA);
  const rename = async (name: string | null) => {
    await service.control('learner', { learner: HOA, name });
    // Says that the blocks have changed.
    await service.control('trial', { learner: HOA, voucher: null });
  };
  await rename(null);
  await expect(page.getByRole('tablist')).toHaveCount(0);
  // The role query above finds no tabs, but this selector still does, as they remain in the
  // document. Focusing one by script must fail too, or the keyboard could reach it.
  await page
    .locator('[role=tab]')
    .first()
    .evaluate((tab) => tab.focus());
  await expect(page.locator('[role=tab]:focus')).toHaveCount(0);
  // A link may still change the page underneath, as the title shows. The tabs come back only once
  // the name is there.
  await service.control('link', { learner: HOA, url: 'tavo://study' });
  await expect(page).toHaveTitle('Topics · Tavo');
  await rename('Hoa');
  await expect(openTab(page)).toHaveAccessibleName('Get started');
});
