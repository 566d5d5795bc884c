import type { Locator, Page } from '@playwright/test';

import { drag, flick } from './drag.ts';
import { giveKeyboard } from './keyboard.ts';
import { openAs } from './openAs.ts';
import { BUILDS, expect, test } from './test.ts';

const MINH = '0900000004';
const UPRIGHT = { width: 390, height: 844 };
const LYING = { width: 844, height: 390 };
/** As high as one is on a phone that lies. */
const KEYBOARD = 190;
/** From the left. On a busy machine a finger that sets out from a message is held for one that wants to copy it. */
const BESIDE_TEXTS = { upright: 250, lying: 660 };

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/** Its name ends with the number of messages that wait there. */
const chatButton = (page: Page) => page.getByRole('button', { name: /^Chat/ });
const panel = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true });

const isAboveKeyboard = (view: Locator, screen: { height: number }) =>
  expect(async () => {
    const { y, height } = (await view.boundingBox()) ?? { y: -1, height: 0 };
    expect(y).toBeGreaterThan(0);
    expect(y + height).toBeLessThanOrEqual(screen.height - KEYBOARD);
  }).toPass();

/**
 * On a phone the drawer's gesture takes the finger from all else. A browser that isn't told so flings its own page as
 * well, though nothing there can move, and the next tap only stops that: no click comes of it.
 */
const keepFromFlinging = (page: Page) =>
  page.evaluate(() => addEventListener('touchmove', (event) => event.preventDefault(), { passive: false }));

for (const [components, build] of Object.entries(BUILDS)) {
  test.describe(`with the components of a ${components}`, () => {
    test.use({ build, hasTouch: true });
    test.beforeEach(async ({ page }) => {
      await giveKeyboard(page, KEYBOARD);
      await openAs(page, MINH);
      await page.goto('/workbench');
      await button(page, 'Ask for a lesson').click();
      // The teacher is there.
      await expect(page.getByRole('button', { name: /microphone/ })).toBeEnabled();
    });

    test('a phone is turned while its learner reads back in the chat, with a text not yet sent', async ({
      page,
      service,
    }) => {
      const chat = panel(page, 'Chat');
      const field = chat.getByRole('textbox');
      const newest = chat.getByText('Message 40', { exact: true });
      /** The last message that can be read above the field. */
      const lastInView = async () => {
        const { y: end = 0 } = (await field.boundingBox()) ?? {};
        return chat.getByText(/^Message \d+$/).evaluateAll((texts, edge) => {
          const above = texts.filter((text) => text.getBoundingClientRect().bottom < edge);
          return Math.max(...above.map((text) => Number(/\d+/.exec(text.textContent)?.[0])));
        }, end);
      };
      await chatButton(page).waitFor();
      for (let at = 1; at <= 40; at++) await service.control('teacher', { do: 'message', text: `Message ${at}` });
      await chatButton(page).tap();
      await expect(newest).toBeInViewport();
      await field.tap();
      await isAboveKeyboard(field, UPRIGHT);
      await field.fill('Wait');
      await field.blur();
      await drag(page, [BESIDE_TEXTS.upright, 300], [BESIDE_TEXTS.upright, 600]);
      await expect(newest).not.toBeInViewport();
      const place = await lastInView();
      const element = await field.elementHandle();

      await page.setViewportSize(LYING);
      await expect.poll(async () => (await chat.boundingBox())?.x).toBeGreaterThan(LYING.width / 3);
      await expect.poll(lastInView).toBe(place);
      expect(await element?.evaluate((input: HTMLInputElement) => input.isConnected && input.value)).toBe('Wait');
      await field.tap();
      await isAboveKeyboard(field, LYING);
      await field.blur();

      // The drawer that browsers get has to do this itself.
      if (build === BUILDS.phone) await keepFromFlinging(page);
      // Half-hearted it stays; meant, it goes.
      await drag(page, [BESIDE_TEXTS.lying, 200], [BESIDE_TEXTS.lying + 100, 200]);
      await expect(chat).toBeVisible();
      await flick(page, [BESIDE_TEXTS.lying, 200], [BESIDE_TEXTS.lying + 120, 200]);
      await expect(chat).toBeHidden();
      await page.setViewportSize(UPRIGHT);
      await expect.poll(async () => (await chatButton(page).boundingBox())?.y).toBeGreaterThan(LYING.height);
      await chatButton(page).tap();
      await expect.poll(lastInView).toBe(place);
      await expect(field).toHaveValue('Wait');
    });

    test('the translator keeps its text while a sticker is sent, and each press shows another tab', async ({
      page,
      service,
    }) => {
      await button(page, 'Translate').tap();
      const translator = panel(page, 'Translate');
      await translator.getByRole('textbox').fill('xin chào');
      await expect(translator.getByText('[en] xin chào')).toBeVisible();

      await button(page, 'Emoji').tap();
      const stickers = panel(page, 'Emoji');
      const lesson = stickers.getByRole('tab', { name: 'Lesson' });
      await lesson.tap();
      await expect(button(page, 'Lesson 8')).toBeInViewport({ ratio: 1 });
      await expect(lesson).toHaveAttribute('aria-selected', 'true');
      await drag(page, [200, 300], [200, 700]);
      await expect(stickers.getByRole('tab', { name: 'Moods' })).toHaveAttribute('aria-selected', 'true');
      await button(page, 'Moods 2').tap();
      await expect(stickers).toBeHidden();
      await expect.poll(async () => (await service.requests('/chat/emotions'))[0]?.status).toBe(200);

      await button(page, 'Translate').tap();
      await expect(translator.getByText('[en] xin chào')).toBeVisible();
      // It lies on the line between the halves, and neither may take its presses.
      await button(page, 'Swap languages').tap({ position: { x: 22, y: 40 } });
      await expect(translator.getByRole('textbox')).toHaveValue('[en] xin chào');
      await button(page, 'Translate').tap();
      await expect(translator).toBeHidden();
    });
  });
}
