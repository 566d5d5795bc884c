/*
 * Leads a learner from a topic to a teacher: by booking, by filtering, or by starting at once.
 * Most tests enter through `openTeachers`, which ends with the tip for "Start Now" on the page, so
 * they begin with it open. Double presses stand for impatient fingers, and the tests count pages
 * or requests to see that the second one did nothing. Where a teacher or a session is lacking, the
 * service is told so after the page has loaded.
 */
import type { Page } from '@playwright/test';

import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
/**
 * A teacher's name ends in the state, which keeps the other buttons of the page out.
 */
const teachers = (page: Page) => page.getByRole('button', { name: /(Available|Busy|Offline)$/ });

/** The teachers for a topic of the day. The first visit explains "Start Now", and leaves the next press to the page. */
async function openTeachers(page: Page, learner: string): Promise<void> {
  await openAs(page, learner);
  // The page gets its parameters as JSON behind the question mark.
  await page.goto('/workbench/SelectMod?{"topicId":11,"scheduleId":1011}');
  await expect(page.getByRole('tooltip')).toContainText('instant class');
}

test('from a topic to the times and back, a double tap moves one page; who lives abroad reads the time zone', async ({
  page,
}) => {
  const isOn = async (name: string) => {
    // By then the second tap has done what it can.
    await page.waitForTimeout(500);
    await expect(page.getByRole('main', { name })).toBeVisible();
    // A second tap that fell through could also have opened a dialog over the right page.
    await expect(page.getByRole('dialog')).toHaveCount(0);
  };
  await openAs(page, 'chai@tavo.example');
  // Marks the tip as seen by this learner, or it would open on the way. The value is JSON, hence
  // the quotes within quotes, and it can be set only once a page of this origin is open.
  await page.evaluate(() => localStorage.setItem('tavo:IS_SHOWED_TOLLTIP_BY_USER_ID', '"1003"'));
  await button(page, 'Details').first().dblclick();
  await isOn('Topic');
  await button(page, 'Study').last().dblclick();
  await isOn('Select Teacher');
  await button(page, 'Book now').first().click();
  // A zone without spaces and a time, such as "Asia/Bangkok 09:30".
  await expect(page.getByText(/^The calendar is in your time zone \S+ \d\d:\d\d$/)).toBeVisible();
  // Two presses, one page back: a second step would land on the topic already.
  await button(page, 'Back').dblclick();
  await isOn('Select Teacher');
  await button(page, 'Close').dblclick();
  await isOn('Topic');
});

test('favourites stand first, and a filter narrows the others', async ({ page }) => {
  await openTeachers(page, MINH);
  await expect(teachers(page).first()).toContainText('Grace Villanueva');
  await expect(button(page, /^Maria Santos/)).toBeVisible();

  await button(page, 'Filter').click();
  await expect(page.getByRole('tooltip')).toHaveCount(0);
  await button(page, 'Date').click();
  // The slash is part of a date's name; this takes the second one on offer.
  await page.getByRole('radio', { name: '/' }).nth(1).click();
  await page.getByRole('radio', { name: 'Native' }).click();
  await button(page, 'Confirm').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(button(page, /^Maria Santos/)).toBeHidden();
  // The favourite keeps the first place under the filter, and the next line makes sure that it
  // hasn't emptied the rest of the list.
  await expect(teachers(page).first()).toContainText('Grace Villanueva');
  await expect(teachers(page).nth(1)).toBeVisible();

  await button(page, 'Filter').click();
  // The chosen day is still there when the filter opens again.
  await expect(button(page, /^Date: \d\d\/\d\d$/)).toBeVisible();
  await button(page, 'Clear filters').click();
  await expect(button(page, 'Date')).toBeVisible();
  // Closed without "Confirm": clearing has worked at once.
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(button(page, /^Maria Santos/)).toBeVisible();
});

test('a tip that doesn’t stand at its button yet leaves the whole page in use', async ({ page }) => {
  // On a busy phone it waits for its size; here for ever.
  await page.addInitScript(() => {
    // Runs before the page's own scripts, so they know only this class. It extends the browser's
    // observer, which the name still means at this moment.
    globalThis.ResizeObserver = class extends ResizeObserver {
      override observe(view: Element): void {
        // Whatever contains a tip is never measured, so the tip never learns its size; everything
        // else is observed as usual.
        if (!view.querySelector('[role="tooltip"]')) super.observe(view);
      }
    };
  });
  await openTeachers(page, MINH);
  // The click waits until nothing lies over the button, so a tip that covers the page unseen would
  // make it fail.
  await button(page, 'Close').click({ timeout: 10_000 });
  await expect(page.getByRole('main', { name: 'Select Teacher' })).toHaveCount(0);
});

test('"Start Now" leads into one lesson with this teacher, and is explained only once', async ({ page, service }) => {
  await openTeachers(page, MINH);
  await page.reload();
  await button(page, 'Start Now').first().waitFor();
  // A tip that comes late would slip past a check made at once, so it gets a second to appear.
  await page.waitForTimeout(1000);
  await expect(page.getByRole('tooltip')).toBeHidden();

  await button(page, 'Start Now').nth(1).dblclick();
  await expect(page.getByText('Calling your teacher...').first()).toBeVisible();
  await expect(button(page, 'Leave room')).toBeVisible();
  await expect(page.getByRole('main')).toContainText('Maria Santos');
  // Two presses, one request, and so one lesson.
  expect(await service.requests('/rooms/request')).toHaveLength(1);
});

test('of a teacher who can’t come the learner reads why, and then sees who is free', async ({ page, service }) => {
  await openTeachers(page, MINH);
  const body = { error_code: 1, message: 'Grace has just left.' };
  await service.fault({ path: '/v1.2/rooms/request', status: 200, body });
  // Two empty lists mean that nobody is free. Set before the press, they are what the page gets
  // when it asks again after the refusal.
  const noFavourites = { favorite_moderators: [], other_moderators: [] };
  await service.fault({ path: '/v1.2/topics/available-moderators', body: { error_code: 0, data: noFavourites } });
  await button(page, 'Start Now').first().click();
  await expect(page.getByText('Grace has just left.')).toBeVisible();
  await expect(page.getByText('Sorry, all of our Teachers are busy')).toBeVisible();
});

test('without a session left the way leads to the plans, for a learner with a tab for them to that tab', async ({
  page,
  service,
}) => {
  await openTeachers(page, 'bella@tavo.example');
  // Changed after the page has loaded, while the learner could still book.
  await service.control('learner', { learner: 'bella@tavo.example', sessions_left: 0 });
  await button(page, 'Book now').first().click();
  await expect(page.getByRole('dialog')).toContainText('You have no sessions left');
  await button(page, 'Course upgrade').click();
  await expect(page.getByRole('tab', { selected: true, name: 'Pricing' })).toBeVisible();
  // A second one would mean that the plans were opened on top, with tabs of their own.
  await expect(page.getByRole('tablist')).toHaveCount(1);
});
