import type { Page } from '@playwright/test';

import { holdAnswer } from './holdAnswer.ts';
import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';

const routine = {
  id: 11,
  button: [{ action: 'join', is_enable: true }],
  requestParams: { topicId: 11, hashtagId: 1, topicHashtagID: 1011 },
};

const open = (page: Page, params: object) =>
  page.goto(`/workbench/TopicDetailScreen?${encodeURIComponent(JSON.stringify(params))}`);
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a word of a topic is heard and kept, and the topic leads to a teacher and back', async ({ page }) => {
  await openAs(page, MINH);
  await open(page, routine);
  await expect(heading(page, 'My morning routine')).toBeVisible();

  const question = button(page, 'Listen: What do you do first in the morning?');
  await question.click();
  await expect(question).toBeDisabled();
  await expect(question).toBeEnabled();

  const saved = page.getByRole('switch', { name: 'Saved: routine' });
  await saved.click();
  await expect(saved).toBeChecked();
  const { y } = (await saved.boundingBox()) ?? {};

  await button(page, 'Choose a teacher').click();
  await expect(saved).toBeHidden();
  await page.goBack();
  await expect(saved).toBeVisible();
  expect((await saved.boundingBox())?.y).toBe(y);

  await page.reload();
  await open(page, routine);
  await expect(saved).toBeChecked();
});

test('a topic that can not be had says why, and closes its own page and no other one', async ({ page, service }) => {
  await openAs(page, MINH);
  await service.fault({ path: '/topics/11', status: 404, body: { error_code: 404, message: 'Gone' } });
  const answer = await holdAnswer(page, /\/topics\/11$/);
  await open(page, { ...routine, button: [{ action: 'replay', is_enable: true }] });
  await button(page, 'Study').click();

  const teachers = page.getByRole('main', { name: 'Select Teacher' });
  await expect(teachers).toBeVisible();
  answer();
  await expect(page.getByText('Gone')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Study', includeHidden: true })).toHaveCount(0);
  await expect(teachers).toBeVisible();
  await page.getByRole('tooltip').waitFor();
  await page.keyboard.press('Escape');
  await page.goBack();
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('a lesson of a course that is studied already is taken again only after a question', async ({ page }) => {
  await openAs(page, MINH);
  const roadmap = { hashtag_id: 1, current_step: 1, topics: [{ topic_id: 11 }] };
  const again = [{ action: 'replay', is_enable: true }];
  await open(page, { ...routine, button: again, topicIndex: 0, requestParams: { topicId: 11, roadmap } });
  await button(page, 'Study').click();

  const question = page.getByRole('dialog');
  await expect(question).toContainText('Are you sure you want to study it again?');
  await question.getByRole('button', { name: 'Close' }).first().click();
  await expect(question).toBeHidden();

  await button(page, 'Study').click();
  await question.getByRole('button', { name: 'Continue' }).dblclick();
  await expect(page.getByRole('main', { name: 'Select Teacher' })).toBeVisible();
  await expect(question).toBeHidden();
});
