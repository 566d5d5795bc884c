import type { Page } from '@playwright/test';

import { drag } from './drag.ts';
import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const isCurrent = (page: Page, name: string) => expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');

async function openHome(page: Page): Promise<void> {
  await openAs(page, MINH);
  await page.goto('/workbench/HomeScreen');
}

test.describe('with a finger', () => {
  test.use({ hasTouch: true });

  test('topics, the Cambridge course and the levels lie side by side; a level opens its course', async ({ page }) => {
    await openHome(page);
    await isCurrent(page, 'Daily Topics');
    await button(page, 'Living with other people').click();
    await expect(page.getByRole('heading', { name: 'Living with other people' })).toBeVisible();
    await page.goBack();

    await tab(page, 'YLE Cambridge Courses').waitFor();
    await drag(page, [350, 600], [40, 600]);
    await isCurrent(page, 'YLE Cambridge Courses');
    await expect(button(page, 'Asking for directions')).toBeInViewport();

    await tab(page, 'Communication Courses').click();
    await page.getByRole('button', { name: 'Level 1 ' }).click();
    await expect(page.getByRole('heading', { name: 'First words' })).toBeVisible();
  });
});

test('the service sends learners to the lessons of their own course, and back leads to all levels', async ({
  page,
  service,
}) => {
  await service.control('learner', { learner: MINH, default_tab: 4 });
  await openHome(page);
  await expect(button(page, 'A good job interview')).toBeInViewport();
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, -5000);
  await button(page, 'Go back').click();
  await expect(page.getByRole('button', { name: 'Your Level Level 3 ' })).toBeVisible();
});

test('a course that was refused comes with "Retry", and what fails later takes nothing away', async ({
  page,
  service,
}) => {
  const course = '**/roadmap/3';
  const refuse = () => page.route(course, (route) => route.fulfill({ json: { error_code: 1, message: 'Not now' } }));
  const interview = button(page, 'A good job interview');
  const alert = page.getByText('Failed to fetch roadmap detail');
  await service.control('learner', { learner: MINH, default_tab: 4 });
  await refuse();
  await openHome(page);
  await expect(alert).toBeVisible();
  await button(page, 'OK').click();
  await page.unroute(course);
  await button(page, 'Retry').click();
  await expect(interview).toBeInViewport();

  await refuse();
  const refused = page.waitForResponse(course);
  await service.control('learner', { learner: MINH, sessions_left: 5 });
  await refused;
  await expect(interview).toBeInViewport();
  await expect(alert).toBeHidden();
});

test('whatever else is refused, a course that is on its way has not failed', async ({ page, service }) => {
  await service.control('learner', { learner: MINH, default_tab: 4 });
  await service.fault({ path: '/topics/upcoming/talking-one-on-one', body: { error_code: 1 }, times: 9 });
  await service.fault({ path: '/configurations/ui-blocks?source=roadmap_detail', delayMs: 700, times: 9 });
  await openHome(page);
  await expect(button(page, 'A good job interview')).toBeInViewport();
  await expect(page.getByText('Error when get roadmap detail')).toBeHidden();
});

test('whose Cambridge course has gone finds the topics of the day, and stays there when it is back', async ({
  page,
  service,
}) => {
  await openHome(page);
  const cambridge = tab(page, 'YLE Cambridge Courses');
  await cambridge.click();
  await service.control('learner', { learner: MINH, level: 2201 });
  await isCurrent(page, 'Daily Topics');
  await service.control('learner', { learner: MINH, level: 2401 });
  await expect(cambridge).toBeVisible();
  await isCurrent(page, 'Daily Topics');
});

test('topics of the day that are locked say why', async ({ page, service }) => {
  const alert = { type: 'alert', alert_config: { alerts: [{ description: 'Take your first lesson.' }] } };
  await service.fault({
    path: '/configurations/ui-blocks?source=premium*',
    times: 9,
    status: 200,
    body: { error_code: 0, data: [alert] },
  });
  await openHome(page);
  await expect(page.getByRole('heading', { name: 'Unlock "Daily topics"' })).toBeVisible();
  await expect(page.getByText('Take your first lesson.')).toBeVisible();
});
