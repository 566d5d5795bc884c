import type { Page, Request } from '@playwright/test';

import { elsewhere } from './elsewhere.ts';
import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';

const isThai = (request: Request) => request.headers()['accept-language']?.startsWith('th') === true;
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

async function openSettings(page: Page): Promise<void> {
  await openAs(page, MINH);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Settings').click();
  await expect(page.getByRole('heading', { name: 'Settings' })).toBeVisible();
}

test('the app speaks Thai at once and from then on, whatever was asked for before', async ({ page, service }) => {
  await openSettings(page);
  await elsewhere(page, MINH, 'POST', '/users/update-language', { lang: 'en' });
  await button(page, /^Display language/).click();
  await service.fault({ path: '/users/update-language', delayMs: 3000 });
  const saved = page.waitForResponse(/users\/update-language/);
  // Their words are part of the pictures.
  const banners = page.waitForRequest((request) => request.url().endsWith('/banners') && isThai(request));
  await page.getByRole('radio', { name: 'Thai' }).click();
  await expect(page.getByRole('tab', { name: 'โปรไฟล์' })).toBeVisible();
  // The settings ask for the learner's record, and the service doesn't know of the choice yet.
  await Promise.all([page.waitForResponse(/users\/me$/), page.goBack()]);
  await page.waitForTimeout(300);
  // Now, and not only once it has been saved.
  expect(await page.getByRole('heading', { name: 'การตั้งค่า' }).isVisible()).toBe(true);
  await Promise.all([saved, banners]);
  await expect(button(page, /^ภาษาแสดงผล/)).toContainText('Thai');
  await page.reload();
  await expect(page.getByRole('tab', { name: 'โปรไฟล์' })).toBeVisible();

  await test.step('no line breaks within a borrowed word', async () => {
    await page.goto('/workbench/Payment');
    const lines = await page.getByText(/^เลือกแพ็ก/).evaluate((heading) => {
      heading.style.width = '0';
      const [text] = heading.childNodes;
      const range = document.createRange();
      range.setStart(text!, 'เลือก'.length);
      range.setEnd(text!, text!.textContent!.length);
      return range.getClientRects().length;
    });
    expect(lines).toBe(1);
    await page.goto('/');
  });

  await test.step('a refusal is told, and takes nothing back', async () => {
    await page.getByRole('tab', { name: 'โปรไฟล์' }).click();
    await button(page, 'การตั้งค่า').click();
    await button(page, /^ภาษาแสดงผล/).click();
    const body = { error_code: 1, message: 'Not today.' };
    await service.fault({ path: '/users/update-language', status: 200, body });
    await page.getByRole('radio', { name: 'Tiếng Việt' }).click();
    await expect(page.getByText('Not today.')).toBeVisible();
    await page.goBack();
    await expect(page.getByRole('heading', { name: 'Cài đặt' })).toBeVisible();
  });
});

test('others may listen or not, as the learner said last', async ({ page, service }) => {
  const path = '/users/setting';
  const kept = () => elsewhere<object>(page, MINH, 'GET', path);
  let goOn = () => {};
  const pressed = new Promise<void>((resolve) => (goOn = resolve));
  await page.route(`**${path}`, async (route) => {
    if (route.request().method() === 'GET') await pressed;
    await route.continue();
  });
  await service.fault({ method: 'POST', path, delayMs: 500 });
  await openSettings(page);
  const toggle = page.getByRole('switch', { name: 'Allow others to listen to my session' });
  for (let press = 0; press < 4; press++) await toggle.click();
  // Its state before the first press comes only now: on.
  const loaded = page.waitForResponse((reply) => reply.url().endsWith(path) && reply.request().method() === 'GET');
  goOn();
  await loaded;
  await page.waitForTimeout(300);
  await expect(toggle).not.toBeChecked();
  await expect.poll(kept).toMatchObject({ public_histories: 1 });

  await service.fault({ method: 'POST', path, status: 200, body: { error_code: 1, message: 'Not today.' } });
  await toggle.press('Space');
  await expect(page.getByText('Not today.')).toBeVisible();
  await expect(toggle).toBeChecked();
  await page.goBack();
  await button(page, 'Settings').click();
  await expect(toggle).not.toBeChecked();
});

test('pages about Tavo open beside the app, and updates are looked for once at a time', async ({ page, service }) => {
  await openSettings(page);
  const pages = [
    ['Terms of use', /vi\/legal\/user_agreement$/],
    ['Privacy policy', /vi\/legal\/privacy_policy$/],
    ['About Tavo', /about$/],
    ['Join now', /fanpage$/],
  ] as const;
  for (const [name, address] of pages) {
    const [beside] = await Promise.all([page.waitForEvent('popup'), button(page, name).click()]);
    await expect(beside).toHaveURL(address);
    await expect(beside.getByRole('heading').first()).toBeVisible();
    await beside.close();
  }
  await button(page, 'Check for updates').dblclick();
  await expect(page.getByText('Check for updates...')).toBeVisible();
  await expect(page.getByText('There are currently no new updated versions available')).toBeVisible();
  expect((await service.requests('/api/manifest')).length).toBeLessThan(3);
});

test('friends are invited with the code, also where nothing can be shared', async ({ page }) => {
  await openSettings(page);
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  const copied = () => page.evaluate(() => navigator.clipboard.readText());
  await button(page, /^Tavo referral invitation/).click();
  await expect(page.getByRole('heading', { name: 'Your referral code' })).toBeVisible();
  await button(page, 'Copy').click();
  await expect.poll(copied).toBe('TAVO1004');
  await expect(page.getByRole('alert').getByText('Copy', { exact: true })).toBeVisible();
  await button(page, 'Share now').click();
  await expect.poll(copied).toMatch(/^Check out this link: http.+ - Use referral code: TAVO1004$/);
  await expect(page.getByText('Copied')).toBeVisible();
});

test('an account is deleted once the service has done so, and not halfway', async ({ page, service }) => {
  await openSettings(page);
  await button(page, 'Delete account').click();
  const dialog = page.getByRole('dialog');
  const [remove, cancel] = ['Delete account', 'Cancel'].map((name) => dialog.getByRole('button', { name }));
  const path = '/users/delete-identity';
  await service.fault({ path, status: 200, body: { error_code: 1, message: 'Not today.' } });
  await remove!.click();
  await expect(page.getByText('Not today.')).toBeVisible();
  await service.fault({ path, delayMs: 1500 });
  await remove!.click();
  await expect(cancel!).toBeDisabled();
  await page.keyboard.press('Escape');
  await expect(dialog).toBeVisible();
  await expect(page.getByTestId('changeLanguage')).toBeVisible();
  expect(await service.requests(path)).toHaveLength(2);
  await page.reload();
  await expect(page.getByTestId('changeLanguage')).toBeVisible();
});

test('the older menu knows the language, and leads out', async ({ page }) => {
  await openAs(page, MINH);
  await page.goto('/workbench/Menu');
  await button(page, /^Language/).click();
  await page.getByRole('radio', { name: 'Thai' }).click();
  await expect(page.getByRole('heading', { name: 'ภาษาแสดงผล' })).toBeVisible();
  await page.goBack();
  await expect(button(page, /^ภาษา/)).toContainText('th');
  await button(page, 'ออกจากระบบ').click();
  await expect(page.getByTestId('changeLanguage')).toBeVisible();
});
