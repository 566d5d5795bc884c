/*
 * Learns words with cards by touch, mouse and keys, and checks what the service has kept. The
 * cards are found by the name of their front, so a turned one no longer matches `card` and is
 * looked for by its meaning. The learner's words live in the service: remembering one is checked
 * there as well as on the page. The later tests delay or refuse requests, or cut the network, to
 * see what the page claims in the meantime.
 */
import type { Locator, Page } from '@playwright/test';

import { flick } from './drag.ts';
import { elsewhere } from './elsewhere.ts';
import { networkOf } from './network.ts';
import { openAs } from './openAs.ts';
import { BUILDS, expect, test } from './test.ts';

/** With 81 words: the first 20 are his cards. */
const MINH = '0900000004';
/** Without any. */
const HOA = '0900000006';
const REMEMBER = '/vocabularies/remember/save';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
/**
 * Gone once the word is remembered, and there again if that failed.
 */
const remember = (page: Page) => button(page, 'Remembered this word');
const position = (page: Page, text: string) => page.getByText(text, { exact: true });

/** The card in the middle: those beside it are passed by. */
const card = (page: Page): Locator => page.getByRole('button', { name: /^[a-z].* ?\/.*\/$/ });

/**
 * Asks the service itself, past the page, with the newest word first.
 */
async function rememberedWords(page: Page): Promise<string[]> {
  const { data } = await elsewhere<{ data: { vocabulary: string }[] }>(page, MINH, 'GET', '/vocabularies/remember');
  return data.map(({ vocabulary }) => vocabulary);
}

// The same journey for each build; the name in the title keeps the tests apart.
for (const [components, build] of Object.entries(BUILDS)) {
  test.describe(`with the components of a ${components}`, () => {
    // Without touch in the context, `tap()` throws.
    test.use({ build, hasTouch: true });

    test('from the word book to the cards: a tap turns one, a swipe leads on, and a word is remembered', async ({
      page,
    }) => {
      await openAs(page, MINH);
      await page.getByRole('tab', { name: 'See more' }).click();
      await button(page, 'Saved').click();
      await button(page, 'Practice').click();
      await button(page, 'Learn vocabulary').click();
      await expect(page).toHaveTitle(/^New words/);
      await expect(card(page)).toHaveAccessibleName(/luggage/);
      await expect(button(page, 'Previous card')).toBeDisabled();

      // 200 pixels to the left at one height, which leads to the next card.
      await flick(page, [300, 400], [100, 400]);
      await expect(position(page, '2/20')).toBeVisible();
      await expect(card(page)).toHaveAccessibleName(/departure/);
      // A double press turns it once.
      await card(page).dblclick();
      await expect(button(page, /the moment when a journey starts/)).toBeVisible();
      await button(page, 'Next card').tap();
      await expect(page.getByText('Touch to flip the card')).toBeVisible();
      // The card was left turned and still is, so its button can be pressed without turning it
      // again.
      await button(page, 'Previous card').tap();

      await remember(page).tap();
      // Remembering turns the card back to its front but doesn't move on.
      await expect(card(page)).toHaveAccessibleName(/departure/);
      await expect(remember(page)).toBeHidden();
      // Turned once more, the card must not offer the button again.
      await card(page).tap();
      await expect(button(page, /the moment when a journey starts/)).toBeVisible();
      await expect(remember(page)).toBeHidden();
      expect((await rememberedWords(page))[0]).toBe('departure');

      await button(page, 'Go back').click();
      await expect(button(page, 'Practice')).toBeVisible();
      // Back leads to the word book, without the choice that "Practice" had opened.
      await expect(button(page, 'Learn vocabulary')).toBeHidden();
    });
  });
}

test('a mouse moves the cards, too, and turns only the one that it clicks; keys find their way, too', async ({
  page,
}) => {
  await openAs(page, MINH);
  await page.goto('/workbench/LearnNewVocab');
  await expect(card(page)).toHaveAccessibleName(/luggage/);
  await expect(card(page)).toBeFocused();
  await page.mouse.move(300, 400);
  await page.mouse.down();
  // In ten steps, as a hand would: the page sees a movement, not a jump. Letting go then mustn't
  // count as a click.
  await page.mouse.move(80, 400, { steps: 10 });
  await page.mouse.up();
  await expect(position(page, '2/20')).toBeVisible();
  await expect(card(page)).toHaveAccessibleName(/departure/);
  // The edge of its neighbour.
  await page.mouse.click(382, 400);
  await expect(page.getByText('Touch to flip the card')).toBeVisible();
  await card(page).press('Enter');
  // The front has gone, so the focus moves to the side that took its place.
  await expect(button(page, /the moment when/)).toBeFocused();
  await remember(page).press('Enter');
  await expect(remember(page)).toBeHidden();
  // The pressed button has vanished, and the focus goes to one that remains.
  await expect(button(page, 'Previous card')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(card(page)).toHaveAccessibleName(/luggage/);
  // At the first card "Previous card" is disabled and can't keep the focus, so the card takes it.
  await expect(card(page)).toBeFocused();
});

test('a word that could not be remembered stays, and no second press is sent', async ({ page, service }) => {
  await openAs(page, MINH);
  await page.goto('/workbench/LearnNewVocab');
  await card(page).click();
  await service.fault({ path: REMEMBER, body: { error_code: 1, message: 'Not now.' } });
  await remember(page).click();
  // The request has to be there first: the button is enabled before the press as well, and the
  // message is hidden then, too.
  await expect.poll(async () => (await service.requests(REMEMBER)).length).toBe(1);
  await expect(remember(page)).toBeEnabled();
  await expect(page.getByText('Not now.')).toBeHidden();

  // A second is long enough for the other press, and for a look at the next card, before the
  // answer comes.
  await service.fault({ path: REMEMBER, delayMs: 1000 });
  await remember(page).dblclick();
  // Whoever goes on meanwhile finds the next card as it was.
  await button(page, 'Next card').click();
  await expect(page.getByText('Touch to flip the card')).toBeVisible();
  await button(page, 'Previous card').click();
  await expect(card(page)).toHaveAccessibleName(/luggage/);
  // One was refused before, and the double press added just one.
  expect(await service.requests(REMEMBER)).toHaveLength(2);
  expect(await rememberedWords(page)).toContain('luggage');
});

test('only who has no words reads so: others wait, try again, or find them once the network is back', async ({
  page,
  service,
}) => {
  const empty = page.getByText("You haven't saved any new words yet");
  await openAs(page, MINH);
  await service.fault({ path: '/vocabularies/current', body: { error_code: 1, message: 'Not now.' }, delayMs: 1500 });
  // Listens before the visit, which sets off the request.
  const asked = page.waitForRequest(/vocabularies\/current/);
  await page.goto('/workbench/LearnNewVocab');
  await asked;
  // The answer is still on its way, so the page can't know yet that there are no words.
  await expect(empty).toBeHidden();
  await button(page, 'Retry').click();
  await expect(position(page, '1/20')).toBeVisible();

  await page.goto('/workbench/VocabScreen');
  const network = await networkOf(page);
  await button(page, 'Practice').click();
  // Cut after the choice is open and before the cards ask for their words.
  await network.cut();
  await button(page, 'Learn vocabulary').click();
  await expect(button(page, 'Retry')).toBeVisible();
  await network.restore();
  // Nobody pressed "Retry": the network's return is enough.
  await expect(position(page, '1/20')).toBeVisible();

  await openAs(page, HOA);
  await page.goto('/workbench/LearnNewVocab');
  await expect(empty).toBeVisible();
});
