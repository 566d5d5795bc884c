import type { Locator, Page } from '@playwright/test';

import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';
const LISTS = '/v1.2/vocabularies';

const word = (page: Page, text: string) => page.getByText(text, { exact: true });
/** The last one: above it "Saved" stands beside "Save from chat". */
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).last();

async function openWords(page: Page): Promise<void> {
  await openAs(page, MINH);
  await page.goto('/workbench/VocabScreen');
  await expect(word(page, 'luggage')).toBeVisible();
}

/** What stands further down is drawn when the learner comes near. */
const scrollTo = (page: Page, target: Locator) =>
  expect(async () => {
    await page.mouse.move(195, 500);
    await page.mouse.wheel(0, 300);
    await expect(target).toBeInViewport({ ratio: 1, timeout: 200 });
  }).toPass({ intervals: [0] });

/** The icon on the word's card, in the list on show. */
const bin = (page: Page, text: string) => page.getByRole('button', { name: `Delete word: ${text}` });

/** Takes a word out of the list on show. */
async function take(page: Page, text: string, answer = 'OK'): Promise<void> {
  await bin(page, text).click();
  await expect(page.getByText('Are you sure you want to delete?')).toBeVisible();
  await page.getByRole('button', { name: answer, exact: true }).dblclick();
}

test('a word leaves every list after a question, and a refused one stays', async ({ page, service }) => {
  await openWords(page);
  await tab(page, 'Saved').click();
  await take(page, 'bite');
  await expect(bin(page, 'bite')).toBeHidden();
  await expect(bin(page, 'tail')).toBeVisible();

  await tab(page, 'All').click();
  await scrollTo(page, bin(page, 'bite'));
  await take(page, 'tail', 'Cancel');
  await service.fault({ path: `${LISTS}/current/delete`, status: 200, body: { error_code: 1, message: 'Not today' } });
  await take(page, 'tail');
  await expect(page.getByText('Not today')).toBeVisible();
  await expect(bin(page, 'tail')).toBeInViewport();
  await take(page, 'tail');
  await expect(bin(page, 'tail')).toBeHidden();
  await expect(bin(page, 'bite')).toBeInViewport();
  expect(await service.requests('/current/delete')).toHaveLength(2);

  await tab(page, 'Saved').click();
  await expect(bin(page, 'feed')).toBeVisible();
  await expect(bin(page, 'tail')).toBeHidden();
});

test('whoever comes back stands at the same word, and finds new ones above', async ({ page, service }) => {
  await openWords(page);
  const far = word(page, 'workaround');
  // The next page comes while the list is covered.
  await service.fault({ method: 'GET', path: `${LISTS}/current?*`, delayMs: 1500, times: 9 });
  await scrollTo(page, far);
  const edit = page.getByRole('button', { name: 'Vocabulary editing: workaround' });
  // This waits until nothing moves any more, and brings the whole button into view: a press would do so, too.
  await edit.hover();
  const placeOf = async () => Math.round((await far.boundingBox())?.y ?? NaN);
  const place = await placeOf();
  await edit.click();
  await expect(far).toBeHidden();
  const data = { learner: MINH, path: `${LISTS}/current/new`, body: { vocabulary: 'serendipity', meaning: 'may mắn' } };
  await page.request.post('/sandbox/as', { data });
  const before = (await service.requests(`${LISTS}/current`)).length;
  await page.goBack();
  // As many pages as before, or more if one was still on its way.
  await expect.poll(async () => (await service.requests(`${LISTS}/current`)).length).toBeGreaterThanOrEqual(2 * before);
  await expect.poll(placeOf).toBe(place);
  await page.mouse.wheel(0, -20_000);
  await expect(word(page, 'serendipity')).toBeVisible();
});

test('what was lost on the way comes right with the network, and translations can be asked for again', async ({
  page,
  service,
  context,
}) => {
  await openWords(page);
  // A browser sends again by itself what it gets no answer to.
  await service.fault({ path: `${LISTS}/current/delete`, lost: true, times: 99 });
  await service.fault({ method: 'GET', path: `${LISTS}/current`, status: 500 });
  await take(page, 'luggage');
  await expect.poll(async () => (await service.requests(`${LISTS}/current`)).length).toBe(2);
  await expect(word(page, 'luggage')).toBeVisible();
  await context.setOffline(true);
  const translate = page.getByRole('button', { name: 'Translate' }).nth(1);
  await translate.click();
  await expect(translate).toBeEnabled();
  await expect(page.getByText('Translated by')).toBeHidden();

  await context.setOffline(false);
  await expect(word(page, 'luggage')).toBeHidden();
  await page.getByRole('button', { name: 'Translate' }).first().click();
  await expect(page.getByText('[vi] the moment when a journey starts')).toBeVisible();
  await expect(page.getByText('Translated by')).toHaveCount(1);
});

test('keys go on from where a word or a button has gone', async ({ page }) => {
  await openWords(page);
  const listen = (text: string) => page.getByRole('button', { name: `Listen: ${text}` });
  await bin(page, 'luggage').press('Enter');
  await page.getByRole('button', { name: 'OK', exact: true }).press('Enter');
  await expect(bin(page, 'luggage')).toBeHidden();
  await expect(page.locator(':focus')).toContainText('departure');
  await page.keyboard.press('Tab');
  await expect(listen('departure')).toBeFocused();

  await page.getByRole('button', { name: 'Translate' }).first().press('Enter');
  await expect(page.locator(':focus')).toHaveText('Translated by');
  await page.keyboard.press('Tab');
  await expect(listen('crowded')).toBeFocused();
});

test('the older word book stands in the profile, and its pages lead back to it', async ({ page }) => {
  await openAs(page, MINH);
  await page.goto('/workbench');
  await page.getByRole('button', { name: 'Vocabulary', exact: true }).click();
  await expect(word(page, 'luggage')).toBeVisible();
  await tab(page, 'Words by topic').click();
  const topic = page.getByRole('link', { name: 'A trip that went wrong' });
  await topic.click();
  await expect(topic).toBeHidden();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Add vocabulary' }).click();
  await expect(topic).toBeHidden();
  await page.goBack();
  await expect(topic).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('Sessions learned')).toBeVisible();
});
