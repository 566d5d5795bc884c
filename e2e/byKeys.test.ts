/*
 * Walks through whole journeys with the keyboard and checks where the focus is after each change
 * of the page. `goTo` and `press` reach a control by Tab, which proves that it can be reached; a
 * locator's own `press` or `focus` jumps to it and only shortens the way to the part under test.
 * Many steps rely on the focus that the step before has left, so they can't be reordered freely.
 */
import type { Locator, Page } from '@playwright/test';

import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';
const CHAI = 'chai@tavo.example';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const radio = (page: Page, name: string | RegExp) => page.getByRole('radio', { name });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });

/** From control to control, as many as there are on the way. */
async function goTo(page: Page, target: Locator): Promise<void> {
  // Without this the presses could run out while the page is still loading.
  await expect(target).toBeAttached();
  // Tab comes before the look, so a target that has the focus already is left first, and found
  // only after a full round.
  for (let key = 0; key < 50; key++) {
    await page.keyboard.press('Tab');
    // Looked at in the target's own document, so it works within an iframe, too.
    if (await target.evaluate((control) => control === document.activeElement)) return;
  }
  // Reached only after 50 presses in vain: it fails, and its message names the target and what it
  // found.
  await expect(target).toBeFocused({ timeout: 1 });
}

async function press(page: Page, target: Locator): Promise<void> {
  await goTo(page, target);
  await page.keyboard.press('Enter');
}

test('by keys alone a learner finds a topic and books a lesson, whatever a tip explains meanwhile', async ({
  page,
}) => {
  await openAs(page, MINH);
  await press(page, page.getByRole('link', { name: 'A trip that went wrong' }));
  await press(page, button(page, 'Study'));
  const tip = page.getByRole('tooltip');
  await expect(tip).toBeVisible();
  // A new page takes the focus itself, so the next Tab starts from its top.
  await expect(page.getByRole('main', { name: 'Select Teacher' })).toBeFocused();
  // The tip belongs to the button as its description, so a screen reader gets it without leaving
  // the button.
  await expect(button(page, 'Start Now').first()).toHaveAccessibleDescription(/instant class/);
  const book = button(page, 'Book now').first();
  await press(page, book);
  await expect(tip).toHaveCount(0);
  // Whoever thinks again is back at the same teacher.
  const times = page.getByRole('dialog', { name: /^Book a class/ });
  await expect(times).toBeFocused();
  await page.keyboard.press('Escape');
  // The focus is back on the button, which is why a bare Enter below opens the times again.
  await expect(book).toBeFocused();
  await expect(times).toHaveCount(0);
  await page.keyboard.press('Enter');

  await goTo(page, times.getByRole('tab', { selected: true }));
  // Tab stops at the selected day only; the arrow leads to the next one.
  await page.keyboard.press('ArrowRight');
  await goTo(page, radio(page, ' - ').first());
  // In a group of radio buttons an arrow moves and chooses at once: from the first time to the
  // second.
  await page.keyboard.press('ArrowDown');
  await expect(radio(page, ' - ').nth(1)).toBeChecked();
  await press(page, button(page, 'Confirm'));
  await expect(page.getByText('Your lesson is booked.')).toBeVisible();
});

test('by keys alone a learner writes in a lesson and leaves it; what is veiled is passed by', async ({ page }) => {
  await openAs(page, MINH);
  await page.goto('/workbench');
  await button(page, 'Ask for a lesson').press('Enter');
  await expect(page.getByRole('main', { name: 'Room' })).toBeFocused();
  const chat = button(page, 'Chat');
  // In the order in which they stand.
  await goTo(page, button(page, /microphone/));
  // One Tab each, unlike `goTo`, which would forgive a control in between.
  for (const next of [button(page, 'Translate'), button(page, 'Emoji'), chat]) {
    await page.keyboard.press('Tab');
    await expect(next).toBeFocused();
  }

  await page.keyboard.press('Enter');
  await expect(page.getByRole('textbox', { name: 'Message' })).toBeFocused();
  await page.keyboard.type('Good morning!');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('log')).toContainText('Good morning!');
  // Finding by role leaves out what is hidden from assistive technology, and so it tells that the
  // button is veiled behind the open chat.
  await expect(button(page, 'Leave room')).toHaveCount(0);
  await page.keyboard.press('Escape');
  await expect(chat).toBeFocused();

  await press(page, button(page, 'Leave room'));
  // The first "Leave room" only asks; the one in the dialog leaves.
  await press(page, page.getByRole('dialog').getByRole('button', { name: 'Leave room' }));
  await expect(page).toHaveTitle('Topics · Tavo');
});

test('by keys alone a package is bought: the tabs are passed one by one, and arrows choose', async ({ page }) => {
  await openAs(page, MINH);
  await tab(page, 'Topics').focus();
  // Three arrows lead from "Topics" to "Profile". They move the focus, and the Enter behind the
  // loop opens the page.
  for (const name of ['Courses', 'Teachers', 'Profile']) {
    await page.keyboard.press('ArrowRight');
    await expect(tab(page, name)).toBeFocused();
    await expect(page.getByRole('main')).toBeVisible();
  }
  await page.keyboard.press('Enter');
  await expect(page.getByRole('main', { name: 'Account' })).toBeFocused();
  await press(page, button(page, 'Purchase a course'));
  await press(page, button(page, 'Continue'));

  await goTo(page, radio(page, 'Bank transfer'));
  // Reaching the group by Tab chooses nothing, so there is nothing to check out yet; the arrow
  // makes the first choice.
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
  await expect(button(page, 'Check out')).toBeDisabled();
  await page.keyboard.press('ArrowDown');
  await expect(radio(page, 'MoMo')).toBeChecked();
  await press(page, button(page, 'Check out'));
  await expect(page.getByRole('main', { name: 'Transfer information' })).toContainText('E-wallet');
});

test('abroad, a plan that is chosen by keys stays in view', async ({ page }) => {
  await openAs(page, CHAI);
  await page.goto('/workbench/Pricing');
  // Tab enters a group at its checked button, so this one is reachable and the others aren't.
  await goTo(page, page.getByRole('radiogroup', { name: 'Choose your plan' }).getByRole('radio', { checked: true }));
  await page.keyboard.press('ArrowDown');
  const plan = radio(page, /^1 month/);
  await expect(plan).toBeChecked();
  // By then the page would have moved on to the ways to pay.
  await page.waitForTimeout(500);
  await expect(plan).toBeInViewport({ ratio: 1 });
  await press(page, button(page, 'Confirm'));
  // The button is in a document of its own: Tab has to lead from the page into the frame.
  await press(page, page.frameLocator('iframe').getByRole('button', { name: 'Pay now' }));
  await expect(page.getByRole('heading', { name: 'Congratulations!' })).toBeVisible();
});

test('keys go on where a button was that has given way', async ({ page }) => {
  await openAs(page, MINH);
  const video = 'Video: Maria Santos';
  await button(page, video).press('Enter');
  // The button has given way to a group of the same name. Had the focus gone with it, the next Tab
  // would start anywhere.
  await expect(page.getByRole('group', { name: video })).toBeFocused();
  await page.goto('/workbench/GroupTalkScreen');
  await button(page, 'Add friend').first().press('Enter');
  await expect(page.getByRole('link', { name: 'Chai' })).toBeFocused();
});

test('however much a page holds, from its top two keys lead back to the tabs', async ({ page }) => {
  await openAs(page, MINH);
  // One with pages of its own, and one without.
  for (const name of ['Topics', 'Teachers']) {
    const open = page.getByRole('tab', { name, exact: true });
    await open.press('Enter');
    await expect(page.getByRole('main')).toBeFocused();
    // The first stop in the page is the way back, before anything the page holds.
    await page.keyboard.press('Tab');
    await page.keyboard.press('Enter');
    await expect(open).toBeFocused();
  }
});
