import type { Page } from '@playwright/test';

import { openAs } from './openAs.ts';
import { BUILDS, expect, test } from './test.ts';

const LINH = '0900000001';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const actions = (page: Page, topic: string) => page.getByRole('dialog', { name: topic });

async function openCourse(page: Page, course: string): Promise<void> {
  await page.getByRole('tab', { name: 'Courses' }).click();
  await page.getByText(course, { exact: true }).first().click();
}

/** However fast the finger is, one page opens. */
async function take(page: Page, topic: string, action: string): Promise<void> {
  await page.getByText(topic, { exact: true }).filter({ visible: true }).dblclick();
  await actions(page, topic).getByRole('button', { name: action }).dblclick();
  await expect(actions(page, topic)).toHaveCount(0);
}

test('a lesson of a course leads to teachers for now or later, to its page and to lessons of others', async ({
  page,
}) => {
  await openAs(page, LINH);
  await openCourse(page, 'Everyday English');
  const next = 'Asking for directions';
  const teachers = page.getByRole('main', { name: 'Select Teacher' });
  for (const [action, isForLater] of [
    ['Start Session', 'false'],
    ['Book now', 'true'],
  ] as const) {
    const asked = page.waitForRequest(/available-moderators/);
    await take(page, next, action);
    expect(new URL((await asked).url()).searchParams.get('is_tomorrow')).toBe(isForLater);
    await expect(teachers).toBeVisible();
    await page.goBack();
    await expect(teachers).toHaveCount(0);
  }

  await take(page, next, 'Preview');
  const heading = page.getByRole('heading', { name: next });
  await expect(heading).toBeVisible();
  await page.goBack();
  await expect(heading).toHaveCount(0);

  await take(page, next, 'Listen');
  await expect(page.getByRole('dialog', { name: 'Listen' })).toContainText(next);
});

test('a studied lesson is taken again only after a question, and offers its quiz', async ({ page }) => {
  await openAs(page, LINH);
  await openCourse(page, 'Everyday English');
  const done = 'The best meal of my life';
  await take(page, done, 'Study');
  const question = page.getByRole('dialog');
  await expect(question).toContainText('Are you sure you want to study it again?');
  await question.getByRole('button', { name: 'Close' }).first().click();
  await expect(question).toHaveCount(0);

  await take(page, done, 'Start Quiz');
  await button(page, 'Skip').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('keys find the way to the actions of a lesson and back', async ({ page }) => {
  await openAs(page, LINH);
  await openCourse(page, 'Speaking freely');
  const card = button(page, 'Too many tourists');
  await card.press('Enter');
  await expect(actions(page, 'Too many tourists')).toBeFocused();
  await expect(actions(page, 'Too many tourists')).toHaveText('This topic is not suitable for your level');
  await page.keyboard.press('Escape');
  await expect(card).toBeFocused();
});

for (const [components, build] of Object.entries(BUILDS)) {
  test.describe(`with the components of a ${components}`, () => {
    test.use({ build });

    test('actions are gone before another page comes, and go with their lesson', async ({ page, service }) => {
      const topic = 'Asking for directions';
      await openAs(page, LINH);
      await openCourse(page, 'Everyday English');
      for (const isTakenAway of [false, true]) {
        await page.getByText(topic).click();
        await expect(button(page, 'Start Session')).toBeVisible();
        if (isTakenAway) {
          await service.fault({ path: '/roadmap/2', status: 200, body: { error_code: 0, data: { id: 2 } } });
          await service.control('publish', { topic: 'global/user/1001/ui_block_changed', payload: {} });
          await expect(page.getByText(topic)).toHaveCount(0);
        }
        await service.control('link', { learner: LINH, url: 'tavo://profile/info' });
        await expect(page.getByRole('heading', { name: 'Linh' }).last()).toBeVisible();
        await expect(page.getByRole('dialog')).toHaveCount(0);
        await page.goBack();
      }
    });

    test.describe('from right to left', () => {
      test.use({ locale: 'ar-EG' });

      test('the lesson to take now shows its title and its actions', async ({ page }) => {
        await openAs(page, LINH);
        await page.getByRole('tab', { name: 'Courses' }).click();
        await page.getByText('Everyday English').first().click();
        const title = page.getByText('Asking for directions');
        await expect(title).toBeInViewport({ ratio: 1 });
        await title.click();
        await expect(page.getByRole('dialog')).toBeInViewport({ ratio: 1 });
      });
    });
  });
}
