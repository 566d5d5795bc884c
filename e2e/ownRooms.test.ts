/*
 * Opens group rooms through the form in the app and compares the result with the learner's own
 * list of rooms as the service gives it. `openForm` brings every test to the same starting point,
 * and the helpers for the sheet look at the topmost dialog, since the form opens further sheets
 * above itself. Double clicks, refusals and lost answers are thrown in on the way, and the counts
 * of requests and rooms show that none of them makes a second room.
 */
import type { Page } from '@playwright/test';

import { RoleMemberT } from '../src/core/model/communityRoomEnums.ts';
import { UserLevel } from '../src/core/model/enums.ts';
import { elsewhere } from './elsewhere.ts';
import { loseAnswer } from './loseAnswer.ts';
import { openAs } from './openAs.ts';
import { BUILDS, expect, test } from './test.ts';

const MINH = '0900000004';

test.use({ isOnCamera: true });
const ROOMS = '/v1.2/community-rooms';

/**
 * The part of a room that the tests compare. `schedule_at` is in seconds, while JavaScript dates
 * count milliseconds.
 */
interface Room {
  topic_title: string;
  topic_id: number | null;
  type: number;
  recommend_level: number;
  schedule_at: number | null;
  speakers: { role: number }[];
}

/** The learner's rooms with this title. */
async function ownRooms(page: Page, wanted: string): Promise<Room[]> {
  const path = '/community-rooms/list?filter_type=1&limit=50';
  const { data } = await elsewhere<{ data: Room[] }>(page, MINH, 'GET', path);
  // All matches are returned and not just the first, so that a room created twice shows up as a
  // second element.
  return data.filter(({ topic_title }) => topic_title === wanted);
}

/** The sheet on top. */
const sheet = (page: Page) => page.getByRole('dialog').last();
/**
 * Looks inside the topmost sheet only, so a button of the same name on the page or in a sheet
 * beneath is not taken by mistake.
 */
const button = (page: Page, name: string) => sheet(page).getByRole('button', { name, exact: true });
const title = (page: Page) => page.getByPlaceholder('Enter topic name');

async function openForm(page: Page, mode: 'Talk now' | 'Schedule'): Promise<void> {
  await openAs(page, MINH);
  await page.goto('/workbench/GroupTalkScreen');
  await page.getByRole('button', { name: 'Room', exact: true }).click();
  // The form's own button comes to the same place.
  await button(page, mode).getByText(mode).dblclick({ delay: 100 });
  await expect(title(page)).toBeVisible();
  // Had the second click landed on the form's own button, the empty title would have been
  // complained about.
  await expect(page.getByText('Please enter the topic')).toHaveCount(0);
}

for (const [name, build] of Object.entries(BUILDS)) {
  test.describe(`with the components of a ${name}`, () => {
    test.use({ build });

    test('a learner looks at a topic for a room, and comes back to the same place', async ({ page }) => {
      await openForm(page, 'Talk now');
      await title(page).fill('Which game do you miss?');
      await button(page, 'Add topic').click();
      const games = sheet(page).getByRole('button', { name: '#Games' });
      await games.scrollIntoViewIfNeeded();
      // The height of the tag on the screen is kept to prove later that the list returned to the
      // very same scroll position.
      const place = (await games.boundingBox())?.y;
      await games.click();
      const topic = sheet(page).getByRole('link').first();
      // The link's text spans several lines, of which the first is the topic's name.
      const name = (await topic.innerText()).split('\n')[0] ?? '';
      await topic.click();
      await expect(page.getByText('Learning objectives')).toBeVisible();
      await expect(page.getByRole('dialog')).toHaveCount(0);

      await page.goBack();
      await expect(topic).toBeVisible();
      await button(page, 'Close').click();
      await expect(games).toBeInViewport();
      // Polled, since the position may still be settling when the sheet is uncovered.
      await expect.poll(async () => (await games.boundingBox())?.y).toBe(place);
      await games.click();
      await button(page, 'Add').first().click();
      // Adding closes the sheets for choosing, and the form alone remains, with the title typed
      // before.
      await expect(page.getByRole('dialog')).toHaveCount(1);
      await expect(sheet(page).getByText(name, { exact: true })).toBeVisible();
      await expect(title(page)).toHaveValue('Which game do you miss?');
      await button(page, 'Delete topic').click();
      await expect(button(page, 'Add topic')).toBeVisible();
    });
  });
}

test('a learner opens a room, gets into the same one after a failed join, and gives it a topic', async ({
  page,
  service,
}) => {
  await openForm(page, 'Talk now');
  await title(page).fill('Tea or coffee?');
  await button(page, 'Recommended level: Beginner').click();
  await page.getByRole('radio', { name: 'Intermediate', exact: true }).click();
  // Only the join is refused. The room has been created by then, which is what makes the second
  // attempt delicate.
  await service.fault({ path: `${ROOMS}/join`, status: 200, body: { error_code: 1, message: 'The host is late' } });
  await button(page, 'Start a room').dblclick();
  await expect(page.getByText('The host is late')).toBeVisible();
  await button(page, 'Start a room').dblclick();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // Two double clicks lead to one creation and two joins: the second attempt enters the room that
  // the first one made.
  expect(await service.requests(`${ROOMS}/create`)).toHaveLength(1);
  expect(await service.requests(`${ROOMS}/join`)).toHaveLength(2);
  const [room, ...others] = await ownRooms(page, 'Tea or coffee?');
  expect(room).toMatchObject({ type: 1, recommend_level: UserLevel.INTERMEDIATE });
  expect(room?.speakers[0]?.role).toBe(RoleMemberT.OWNER);
  expect(others).toEqual([]);

  await page.getByRole('button', { name: 'Add topic' }).click();
  await sheet(page).getByRole('button', { name: '#Food' }).click();
  await button(page, 'Select').first().dblclick();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // The closed sheet does not prove that the service has the topic yet, so its list is asked until
  // the room carries one.
  await expect.poll(async () => (await ownRooms(page, 'Tea or coffee?'))[0]?.topic_id).toBeTruthy();
  expect(await service.requests(`${ROOMS}/change-topic`)).toHaveLength(1);

  await page.getByRole('button', { name: 'Go back' }).click();
  await button(page, 'Leave and end room').click();
  await expect(page.getByRole('heading', { name: 'Group Talk' })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a learner plans a private room, after empty fields, a refusal and a lost answer', async ({ page, service }) => {
  await openForm(page, 'Schedule');
  const start = button(page, 'Start a room');
  await start.click();
  // The refused start puts the focus on the empty field. The typing that follows names no field
  // and relies on that; the password below works the same way.
  await expect(title(page)).toBeFocused();
  await page.keyboard.type('Secret recipes');
  await sheet(page).getByRole('switch', { name: 'Password' }).click();
  await start.click();
  await expect(page.getByPlaceholder('Enter password')).toBeFocused();
  await page.keyboard.type(' salt ');
  // Both starts with an empty field were stopped in the form, before anything was sent.
  expect(await service.requests(`${ROOMS}/create`)).toHaveLength(0);

  await sheet(page)
    .getByRole('button', { name: /^Time: / })
    .click();
  const tomorrow = new Date();
  // Runs over the end of a month correctly: the 31st of January becomes the 1st of February.
  tomorrow.setDate(tomorrow.getDate() + 1);
  // Seconds and milliseconds are set to zero because the planned time is compared exactly, to the
  // second.
  tomorrow.setHours(19, 35, 0, 0);
  const weekday = tomorrow.toLocaleDateString('en-US', { weekday: 'long' });
  await sheet(page).getByRole('radio', { name: weekday }).click();
  // The hour has to be picked before the finer time within it. The button then shows 7:35 PM as
  // 19:35.
  await sheet(page).getByRole('radio', { name: '7:00 PM', exact: true }).click();
  await sheet(page).getByRole('radio', { name: '7:35 PM', exact: true }).click();
  await button(page, 'Confirm').click();
  await expect(button(page, 'Time: 19:35')).toBeVisible();

  await service.fault({ path: `${ROOMS}/create`, status: 200, body: { error_code: 3516, message: 'Mind your words' } });
  await start.click();
  await expect(page.getByText('Mind your words')).toBeVisible();
  // Set after the refusal has been shown, so that the lost answer falls to the next attempt.
  await loseAnswer(page, `${ROOMS}/create`);
  await start.dblclick();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByText('Connection is unstable')).toHaveCount(0);
  // Milliseconds become seconds: 1700000000000 turns into 1700000000. Type 2 is a planned room,
  // where the room opened at once has type 1.
  const planned = { type: 2, schedule_at: Number(tomorrow) / 1000 };
  // An array must match in length too, so a second room from the repeated click or the lost answer
  // would fail here.
  expect(await ownRooms(page, 'Secret recipes')).toMatchObject([planned]);
});
