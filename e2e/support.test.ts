import type { Page } from '@playwright/test';

import { drawing } from './drawing.ts';
import { networkOf } from './network.ts';
import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';
const SUMMARY = '/chat/channels/summary';

const chat = (page: Page) => page.getByRole('log');
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

async function pick(page: Page, buffer: Buffer): Promise<void> {
  await button(page, 'Add a photo').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Select photo').click();
  await (await chooser).setFiles({ name: 'photo.png', mimeType: 'image/png', buffer });
}

test('up to five pictures go along with a message, small and on white', async ({ page, service }) => {
  await openAs(page, MINH);
  await button(page, 'Support').click();
  await pick(page, Buffer.from('no picture'));
  await expect(page.getByText('This file cannot be opened as a photo')).toBeVisible();

  const clear = await drawing(page, 2000, 500);
  await pick(page, await drawing(page, 30, 40));
  for (let count = 1; count < 4; count++) await pick(page, clear);
  await service.fault({ method: 'POST', path: '/upload/single/guest', delayMs: 3000 });
  await pick(page, clear);
  await expect(page.getByRole('progressbar', { name: 'Sending' })).toBeVisible();
  await button(page, 'Add a photo').click();
  await expect(page.getByText('Only a maximum of 5 photos can be selected')).toBeVisible();

  await expect(button(page, 'Remove')).toHaveCount(5);
  await button(page, 'Remove').first().click();
  await button(page, 'Send').click();
  await expect(button(page, 'Remove')).toHaveCount(0);
  const sent = chat(page).getByRole('button', { name: 'Photo 4' }).locator('img').last();
  await expect(sent).toBeInViewport();
  const corner = await sent.evaluate((image: HTMLImageElement) => {
    const pen = document.createElement('canvas').getContext('2d');
    pen?.drawImage(image, 0, 0);
    return [image.naturalWidth, image.naturalHeight, ...(pen?.getImageData(0, 0, 1, 1).data ?? [])];
  });
  expect(corner).toEqual([1000, 250, 255, 255, 255, 255]);
});

test('without a network one can write all the same, and send it later', async ({ page }) => {
  // The last thing that the sheet fetches ahead.
  const icon = page.waitForResponse(/icWarning/);
  await openAs(page, MINH);
  await icon;
  const network = await networkOf(page);
  await network.cut();

  await button(page, 'Support').click();
  await expect(button(page, 'Retry')).toBeVisible();
  const field = page.getByRole('textbox', { name: 'Message' });
  await field.fill('Are you there?');
  await button(page, 'Send').click();
  // A phone's keyboard stays open.
  await expect(field).toBeFocused();
  await expect(button(page, /Click to resend/)).toBeVisible();
  await button(page, 'Close').click();
  await expect(chat(page)).toBeHidden();

  await button(page, 'Support').click();
  await expect(button(page, /Click to resend/)).toBeVisible();
  await network.restore();
  await expect(chat(page).getByText("That's what we are here for.")).toBeVisible();
  await button(page, /Click to resend/).click();
  await expect(chat(page).getByText('Sent', { exact: true })).toBeVisible();
  await expect(chat(page).getByText('Somebody from our team will write back soon.')).toBeVisible();
});

test('one can read back to the first message, and open a page on the way', async ({ page, service }) => {
  // Where the conversation is kept the app learns only when the sheet asks for it.
  await service.fault({ path: SUMMARY, status: 500, times: 1 });
  await openAs(page, MINH);
  await expect.poll(() => service.requests(SUMMARY)).toMatchObject([{ status: 500 }]);
  await button(page, 'Support').click();
  const readBackTo = async (text: string) => {
    await chat(page).hover();
    await expect(async () => {
      await page.mouse.wheel(0, -300);
      await expect(chat(page).getByText(text)).toBeInViewport({ timeout: 100 });
    }).toPass();
  };
  await readBackTo('This page tells everything in a minute:');
  const link = chat(page).getByRole('link');
  await link.click();
  await expect(page.frameLocator('iframe').getByText('Speak from the first minute')).toBeVisible();
  await button(page, 'Close').last().click();
  await expect(link).toBeInViewport();
  await readBackTo('When can I start?');
});
