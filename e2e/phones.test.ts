import type { Locator, Page } from '@playwright/test';

import { drag, flick } from './drag.ts';
import { giveKeyboard, KEYBOARD } from './keyboard.ts';
import { openAs } from './openAs.ts';
import { BUILDS, expect, test } from './test.ts';

const opener = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Where the upper edge of a view comes to rest. */
async function restOf(view: Locator): Promise<number> {
  let top = Number.NaN;
  await expect
    .poll(async () => {
      const before = top;
      top = Math.round((await view.boundingBox())?.y ?? Number.NaN);
      return top === before;
    })
    .toBe(true);
  return top;
}

const isAboveKeyboard = (view: Locator): Promise<void> =>
  expect(async () => {
    const { y, height } = (await view.boundingBox()) ?? { y: -1, height: 0 };
    expect(y).toBeGreaterThan(0);
    expect(y + height).toBeLessThan(844 - KEYBOARD);
  }).toPass();

/** Where its upper edge stands, frame by frame, until it has gone. */
const watchOut = (sheet: Locator): Promise<number[]> =>
  sheet.evaluate(
    (view) =>
      new Promise((done) => {
        const tops: number[] = [];
        const look = () => {
          if (!view.isConnected) return done(tops);
          tops.push(Math.round(view.getBoundingClientRect().top));
          requestAnimationFrame(look);
        };
        look();
      }),
  );

for (const [components, build] of Object.entries(BUILDS)) {
  test.describe(`with the components of a ${components}`, () => {
    // Sheets are caught on their way.
    test.use({ build, hasTouch: true, reducedMotion: 'no-preference' });
    test.beforeEach(async ({ page }) => {
      await giveKeyboard(page);
      await page.goto('/workbench');
    });

    test('a finger that rests on what a tip explains closes it for good', async ({ page }) => {
      const tip = page.getByRole('tooltip');
      await opener(page, 'What is this?').click();
      await expect(tip).toBeVisible();
      await opener(page, 'What is this?').click({ delay: 500 });
      await page.waitForTimeout(300);
      await expect(tip).toHaveCount(0, { timeout: 1 });
    });

    test('a screen reader opens and closes a tip without touching the screen', async ({ page }) => {
      for (const count of [1, 0, 1]) {
        await opener(page, 'What is this?').dispatchEvent('click');
        await expect(page.getByRole('tooltip')).toHaveCount(count);
      }
    });

    test('a sheet that reads its route and a provider, over a list: opened, scrolled, pulled down, closed', async ({
      page,
    }) => {
      await opener(page, 'Sheet with a list').tap();
      const sheet = page.getByRole('dialog', { name: 'Rows' });
      await expect(sheet.getByRole('heading')).toHaveText('Workbench of the gallery');
      const rest = await restOf(sheet);

      const first = sheet.getByText('Row 1', { exact: true });
      await drag(page, [200, 800], [200, 400]);
      await expect(first).not.toBeInViewport();
      expect(await restOf(sheet)).toBe(rest);
      await drag(page, [200, 400], [200, 800]);
      await expect(first).toBeInViewport();
      expect(await restOf(sheet)).toBe(rest);

      const frames = watchOut(sheet);
      await flick(page, [200, 400], [200, 600]);
      const tops = await frames;
      expect(tops).toEqual(tops.toSorted((a, b) => a - b));
      await expect(page.getByText('Closed 1 times')).toBeVisible();

      // Somebody who sees at once that it is the wrong one doesn't wait until it has risen.
      await opener(page, 'Sheet with a list').tap();
      await expect.poll(async () => (await sheet.boundingBox())?.y, { intervals: [20] }).toBeLessThan(500);
      await flick(page, [200, 550], [200, 800]);
      await expect(page.getByText('Closed 2 times')).toBeVisible();
    });

    test('a sheet with two heights rises above the keyboard and comes down again', async ({ page }) => {
      await opener(page, 'Sheet with two heights').tap();
      const sheet = page.getByRole('dialog', { name: 'Note' });
      const field = sheet.getByPlaceholder('Enter reason');
      const low = await restOf(sheet);
      // Called back on its way out, it was never closed.
      await page.getByText('Sheet with two heights').evaluate((button: HTMLElement) => {
        window.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
        setTimeout(() => button.click(), 100);
      });
      await page.waitForTimeout(400);
      expect(await restOf(sheet)).toBe(low);
      await expect(page.getByText('Closed 0 times')).toBeVisible();

      await drag(page, [200, 800], [200, 450]);
      expect(await restOf(sheet)).toBeLessThan(low - 300);
      await drag(page, [200, 400], [200, 750]);
      expect(await restOf(sheet)).toBe(low);

      await field.tap();
      await isAboveKeyboard(field);
      await isAboveKeyboard(opener(page, 'Send'));
      await field.blur();
      await expect.poll(() => restOf(sheet)).toBe(low);
      await field.tap();
      await page.keyboard.type('Hello');
      // A finger meets it once it has risen with the keyboard.
      await isAboveKeyboard(opener(page, 'Send'));
      await restOf(sheet);
      await opener(page, 'Send').tap();
      await expect(page.getByText('Closed 1 times')).toBeVisible();
    });

    test('a short conversation stands right above its field', async ({ page, service }) => {
      const message = {
        id: 'm1',
        nonce: 'n1',
        sequence: 1,
        message: 'Hello!',
        message_type: 0,
        sent_at: 1_767_261_600,
      };
      const data = [{ ...message, sender: { id: 9001, name: 'Anna', avatar: '' } }];
      const path = '/chat/channels/messages';
      await service.fault({ method: 'GET', path, status: 200, body: { error_code: 0, data }, times: 10 });
      await openAs(page, '0900000004');
      await opener(page, 'Support').tap();

      const chat = page.getByRole('dialog', { name: 'Support' });
      const text = await restOf(chat.getByText('Hello!'));
      expect((await restOf(chat.getByRole('textbox'))) - text).toBeLessThan(100);
    });

    test('in a form the field in use and the button stay above the keyboard', async ({ page }) => {
      await opener(page, 'Four fields').tap();
      for (const name of ['Email', 'Enter password', 'Confirm new password', 'Enter reason']) {
        await page.getByPlaceholder(name).focus();
        await isAboveKeyboard(page.getByPlaceholder(name));
        await isAboveKeyboard(opener(page, 'Send'));
      }
    });

    test('a sheet inside an area leaves the page in use; a mouse pulls it down', async ({ page }) => {
      await opener(page, 'Sheet in an area').click();
      const text = page.getByRole('dialog', { name: 'Inside' }).getByText('I stay in my area.');
      await restOf(text);
      await opener(page, 'Banner alert').click();
      await expect(page.getByRole('alert')).toBeVisible();

      await text.scrollIntoViewIfNeeded();
      const handle = (await restOf(text)) - 12;
      await page.mouse.move(190, handle);
      await page.mouse.down();
      await page.mouse.move(190, handle + 150, { steps: 10 });
      await page.mouse.up();
      await expect(text).toHaveCount(0);
    });
  });
}
