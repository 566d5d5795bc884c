/*
 * Checks that the lists of friends and requests, and the profiles behind their rows, follow what
 * others do and keep their place and the focus. row finds a person by the link in it, so it can be
 * followed while its buttons change. The other learner acts in a second browser context or through
 * elsewhere, apart from the page under test. A count of 0 also passes on a page that is still
 * empty, so the tests often wait for something else first.
 */
import type { Page } from '@playwright/test';

import { elsewhere } from './elsewhere.ts';
import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const LINH = '0900000001';
const MINH = '0900000004';
const HOA = '0900000006';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name });
/** The row of somebody, with the buttons for what can be done. */
const row = (page: Page, name: string) =>
  page.getByRole('group').filter({ has: page.getByRole('link', { name, exact: true }) });

test('two learners become friends, and each sees at once what the other does', async ({ page, browser, service }) => {
  const hoa = await (await browser.newContext({ baseURL: service.url })).newPage();
  await openAs(hoa, HOA);
  await openAs(page, MINH);
  await service.control('link', { learner: MINH, url: 'tavo://relation/friend-requests/receive' });
  const requests = tab(page, /^Friend requests/);
  await expect(requests).toHaveAttribute('aria-selected', 'true');
  await expect(requests).toHaveText(/\d$/);
  // exec gives an array of one entry, which Number reads as its text: 'Friend requests3' gives 3.
  // Without a digit it would be null and so 0, hence the wait for a digit above.
  const count = Number(/\d+/.exec((await requests.textContent()) ?? ''));

  await service.control('link', { learner: HOA, url: 'tavo://profile/1004' });
  await expect(hoa.getByRole('heading', { name: 'Minh' })).toBeVisible();
  // The second press must not land on the Cancel that takes this button's place, or it would undo
  // the request.
  await button(hoa, 'Add friend').dblclick();
  await expect(button(hoa, 'Cancel')).toBeVisible();

  // If the tab showed 3 before, it must show 4 now, and 3 again once Hoa cancels.
  await expect(requests).toContainText(String(count + 1));
  await button(hoa, 'Cancel').click();
  await expect(row(page, 'Hoa').getByRole('button', { name: 'Add friend' })).toBeVisible();
  await expect(requests).toHaveText(`Friend requests${count}`);
  await button(hoa, 'Add friend').click();

  // The browser sends it again by itself, and the service knows of no request any more.
  await service.fault({ path: '/relation/friend-requests/accept', lost: true });
  await row(page, 'Hoa').getByRole('button', { name: 'Accept' }).click();
  await expect(requests).toHaveText(`Friend requests${count}`);
  await expect(button(hoa, 'Chat')).toBeVisible();
  // The repeated request finds nothing to accept, but Minh's wish has been met, so he may not be
  // told of an error.
  await expect(page.getByText('This friend request does not exist any more.')).toHaveCount(0);
  await tab(page, 'Friends').click();
  await row(page, 'Hoa').click();
  await expect(button(page, 'Chat')).toBeVisible();

  await button(hoa, 'Friends').click();
  // Both are now asked whether to end it. Minh's answer has to take Hoa's question away as well.
  await button(page, 'Friends').click();
  await button(page, 'OK').click();
  await expect(button(page, 'Add friend')).toBeVisible();
  await expect(button(hoa, 'OK')).toHaveCount(0);
  await expect(button(hoa, 'Add friend')).toBeVisible();
  await page.goBack();
  await expect(row(page, 'Linh')).toBeVisible();
  await expect(row(page, 'Hoa')).toHaveCount(0);
  await hoa.context().close();
});

test('a learner finds friends by their names, and others after the last one', async ({ page, service }) => {
  await openAs(page, MINH);
  await page.goto('/workbench/Friend');
  const search = page.getByPlaceholder('Search friends');
  await expect(row(page, 'Linh')).toBeVisible();
  await service.fault({ path: '/relation/friends/me*', delayMs: 1500 });
  await search.fill('zz');
  // These 600 ms are less than the 1500 ms that the answer is held, so the page may not yet claim
  // that nothing was found.
  await page.waitForTimeout(600);
  await expect(page.getByText(/^No results/)).toHaveCount(0);
  await search.fill('khanh');
  await expect(row(page, 'Khanh')).toBeVisible();
  await expect(row(page, 'Linh')).toHaveCount(0);
  // Shuts the search, and the whole list is back though the field keeps its text. The next press
  // opens it, and the text filters again.
  await button(page, 'Search').click();
  await expect(row(page, 'Linh')).toBeVisible();
  await expect(search).toHaveValue('khanh');
  await button(page, 'Search').click();
  await expect(row(page, 'Linh')).toHaveCount(0);
  await search.fill('zz');
  await expect(page.getByText('No results of zz found')).toBeVisible();
  await search.fill('');

  // The wheel turns what lies under the mouse, so the mouse has to be over the list first.
  await row(page, 'Linh').hover();
  const suitable = page.getByRole('heading', { name: 'Suitable for you' });
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(suitable).toBeVisible({ timeout: 100 });
  }).toPass();
  await page.mouse.wheel(0, 3000);
  const stranger = page
    .getByRole('group')
    .filter({ has: button(page, 'Add friend') })
    .last();
  const name = (await stranger.getByRole('link').textContent()) ?? '';
  // By name: rows that come later would be the last ones then.
  await row(page, name).getByRole('button').click();
  await expect(row(page, name)).toContainText('Friend request sent');

  await page.goto('/workbench/FriendRequest');
  await row(page, name).getByRole('button', { name: 'Cancel' }).press('Enter');
  // The button that had the focus is gone. The focus must go to the one that replaces it, or a
  // keyboard would lose its place.
  await expect(row(page, name).getByRole('button', { name: 'Add friend' })).toBeFocused();
  await expect(row(page, name)).not.toContainText('Friend request sent');
});

test('who looks at somebody far down comes back to the same row', async ({ page }) => {
  await openAs(page, MINH);
  await page.goto('/workbench/Friend?{"tab":"request"}');
  await row(page, 'Somsak').hover();
  // On the second page.
  const last = row(page, 'Thao Vy');
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(last).toBeInViewport({ timeout: 100 });
  }).toPass();
  // The list has to come to rest, or the place measured next would not be the one that is left.
  await page.waitForTimeout(300);
  const place = await last.boundingBox();
  await last.getByRole('link').press('Enter');
  await expect(page.getByRole('heading', { name: 'Recent activity' })).toBeVisible();
  // Listened for before the step back. The renewed list could move the row, so its place is
  // compared only after that has been drawn.
  const renewed = page.waitForResponse(/list-receive\?/);
  await page.goBack();
  await renewed;
  await page.waitForTimeout(300);
  expect(await last.boundingBox()).toEqual(place);

  await last.getByRole('button', { name: 'Decline' }).press('Enter');
  await expect(last).toContainText('Declined friend request');
  await expect(last.getByRole('link')).toBeFocused();
});

test('whoever comes to a page again finds there what may be heard now', async ({ page }) => {
  await openAs(page, LINH);
  await page.goto('/workbench/Friend');
  await row(page, 'Minh').click();
  await expect(button(page, 'Listen').first()).toBeVisible();
  await page.goBack();
  // The profile has been open once by now, so an old copy of it would still offer Listen.
  await elsewhere(page, MINH, 'POST', '/users/setting', { public_histories: 1 });
  await row(page, 'Minh').click();
  await expect(page.getByRole('heading', { name: 'Recent activity' })).toBeVisible();
  await expect(button(page, 'Listen')).toHaveCount(0);
});

test('requests that could not be had come with the network', async ({ page, context }) => {
  await openAs(page, MINH);
  await page.goto('/workbench/Friend');
  await expect(row(page, 'Linh')).toBeVisible();
  await context.setOffline(true);
  await tab(page, /^Friend requests/).click();
  // The first attempt must have failed before the network returns. Nothing is pressed after that,
  // so the list has to ask again by itself.
  await expect(page.getByText('Connection is unstable')).toBeVisible();
  await context.setOffline(false);
  await expect(row(page, 'Somsak')).toBeVisible();
});

test('a tab whose page takes the focus while it is still coming shows that page', async ({ page }) => {
  await openAs(page, MINH);
  await page.goto('/workbench/Friend');
  await expect(row(page, 'Linh')).toBeVisible();
  await tab(page, /^Friend requests/).click();
  const sent = page.getByText('Request sent');
  // The browser does it for a focus, too, unless a slow device is there already.
  await sent.evaluate((element) => {
    // Scrolls as a focus would, while the page still lies to the right. At 100 pixels or less from
    // the left it counts as arrived and is left alone.
    if (element.getBoundingClientRect().left > 100) element.scrollIntoView({ inline: 'end' });
  });
  await expect(sent).toBeInViewport({ ratio: 1 });
  await expect(row(page, 'Linh')).not.toBeInViewport();
});
