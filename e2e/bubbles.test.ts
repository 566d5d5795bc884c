import type { Page } from '@playwright/test';

import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';
const MESSAGES = '/chat/channels/messages';

const chat = (page: Page) => page.getByRole('log');

async function openSupport(page: Page): Promise<void> {
  await openAs(page, MINH);
  await page.getByRole('button', { name: 'Support' }).click();
}

test('a message tells how it fares, and one that failed goes out by a press', async ({ page, service }) => {
  await openSupport(page);
  await chat(page).getByText('How can we help you?').waitFor();

  await service.fault({ method: 'POST', path: MESSAGES, status: 500, delayMs: 500 });
  await page.getByRole('dialog').getByRole('textbox').fill('I hear nothing');
  await page.getByRole('button', { name: 'Send', exact: true }).click();
  await expect(chat(page).getByText('Sending')).toBeVisible();
  await chat(page).getByRole('button', { name: 'Submit error. Click to resend' }).click();
  await expect(chat(page).getByText('Sent', { exact: true })).toBeVisible();
  await expect(chat(page).getByText('I hear nothing')).toHaveCount(1);
});

test('what somebody wrote can be copied, and pictures open where they were pressed', async ({ page, service }) => {
  const text = 'Look at www.tavo.example/sound, please.';
  const message = {
    id: 'm1',
    nonce: 'n1',
    sequence: 1,
    sender: { id: 9001, name: 'Anna', avatar: '' },
    sent_at: 1_767_261_600,
    message: text,
    message_type: 3,
    payload: { attachments: [11, 12, 13].map((id) => ({ id, url: `/images/topics/${id}.svg` })) },
  };
  const body = { error_code: 0, data: [message] };
  await service.fault({ method: 'GET', path: MESSAGES, status: 200, body, times: 10 });
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await openSupport(page);

  await chat(page).getByRole('button', { name: 'Photo 2' }).click();
  const picture = page.getByRole('dialog', { name: 'Anna' }).getByRole('img');
  await expect(picture).toHaveAttribute('src', /topics.12/);
  await page.keyboard.press('Escape');
  await expect(picture).toBeHidden();

  await expect(chat(page).getByRole('link')).toHaveAttribute('href', 'https://www.tavo.example/sound');
  await chat(page).getByText('Look at').click({ delay: 1000, position: { x: 5, y: 5 } });
  await page.getByRole('button', { name: 'Copy' }).click();
  await expect(page.getByText('Copied')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(text);
});
