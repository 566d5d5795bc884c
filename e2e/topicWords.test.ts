import type { Page } from '@playwright/test';

import { elsewhere } from './elsewhere.ts';
import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';

/** "A trip that went wrong", and Minh's entry for it. */
const TOPIC = 33;
const ENTRY = 100402;
const WORDS = `/vocabularies/topics/${ENTRY}`;

const open = (page: Page, route: string, params: object) =>
  page.goto(`/workbench/${route}?${encodeURIComponent(JSON.stringify(params))}`);
const openWords = (page: Page) => open(page, 'VocabTopic', { topic_id: TOPIC, id: ENTRY });
const openTopic = (page: Page) =>
  open(page, 'TopicDetailScreen', { id: TOPIC, button: [], requestParams: { topicId: TOPIC } });
const bookmark = (page: Page, word: string) => page.getByRole('switch', { name: `Saved: ${word}` });

test.beforeEach(({ page }) => openAs(page, MINH));

test('words are kept and let go among those of a topic, and the page of the topic says the same', async ({
  page,
  service,
}) => {
  await openTopic(page);
  await expect(bookmark(page, 'luggage')).toBeChecked();
  await expect(bookmark(page, 'destination')).not.toBeChecked();

  await openWords(page);
  await expect(page.getByRole('heading', { name: 'A trip that went wrong' })).toBeVisible();
  await bookmark(page, 'destination').dblclick();
  await expect(bookmark(page, 'destination')).toBeChecked();
  await bookmark(page, 'luggage').dblclick();
  await expect(bookmark(page, 'luggage')).not.toBeChecked();
  const [save, ...more] = await service.requests('/vocabularies/current/save');
  expect(save?.body).toMatchObject({ topic_id: TOPIC });
  expect(more).toEqual([]);
  expect(await service.requests('/vocabularies/current/delete')).toHaveLength(1);

  await openTopic(page);
  await expect(bookmark(page, 'destination')).toBeChecked();
  await expect(bookmark(page, 'luggage')).not.toBeChecked();
  await bookmark(page, 'luggage').dblclick();
  await expect(bookmark(page, 'luggage')).toBeChecked();

  // What is shown until the answer comes says so, too.
  await service.fault({ path: WORDS, delayMs: 2000 });
  await openWords(page);
  await expect(bookmark(page, 'luggage')).toBeVisible();
  expect(await bookmark(page, 'luggage').isChecked()).toBe(true);
});

test('no bookmark is undone by a list that was on its way', async ({ page, service }) => {
  const late = (data: unknown) => ({ body: { error_code: 0, data }, delayMs: 2000, times: 1 });
  const before = await elsewhere<object>(page, MINH, 'GET', WORDS);
  await openWords(page);
  await expect(bookmark(page, 'luggage')).toBeChecked();
  const bookmarks = await page.getByRole('switch').all();
  const states = await Promise.all(bookmarks.map((one) => one.isChecked()));
  await service.fault({ path: WORDS, ...late(before) });
  await service.fault({ path: '/vocabularies/current/delete', delayMs: 500, times: 1 });
  for (const one of bookmarks) await one.click();
  for (const [place, one] of bookmarks.entries()) await expect(one).toBeChecked({ checked: !states[place] });
  await page.waitForTimeout(2000);
  for (const [place, one] of bookmarks.entries()) await expect(one).toBeChecked({ checked: !states[place] });

  // The same on the page of the topic, whose bookmarks come after its words.
  await service.fault({ path: `/vocabularies/current/topic/${TOPIC}`, ...late([]) });
  await openTopic(page);
  await bookmark(page, 'luggage').dblclick();
  await expect(bookmark(page, 'luggage')).toBeChecked();
  await page.waitForTimeout(2000);
  await expect(bookmark(page, 'luggage')).toBeChecked();
});

test('a word that could not be kept says why, and the bookmark shows what the service has', async ({
  page,
  service,
}) => {
  const save = '/vocabularies/current/save';
  await openWords(page);
  await service.fault({ path: save, body: { error_code: 1, message: 'Your word book is full.' } });
  await bookmark(page, 'destination').click();
  await expect(page.getByText('Your word book is full.')).toBeVisible();
  await expect(bookmark(page, 'destination')).not.toBeChecked();

  // A browser sends again by itself what it gets no answer to.
  await service.fault({ path: save, lost: true, times: 99 });
  await bookmark(page, 'destination').click();
  await expect(bookmark(page, 'destination')).toBeChecked();
  await expect(bookmark(page, 'destination')).not.toHaveAttribute('aria-busy', 'true');
  await expect(page.getByText(/^Connection is unstable/)).toHaveCount(0);
});
