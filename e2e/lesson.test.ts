import type { Locator, Page } from '@playwright/test';

import { connectionsOf, expectFlow, watchMedia } from './media.ts';
import { networkOf } from './network.ts';
import { openAs } from './openAs.ts';
import type { Service } from './service.ts';
import { expect, test } from './test.ts';

const LINH = '0900000001';
const MINH = '0900000004';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

async function askForLesson(page: Page): Promise<void> {
  await page.goto('/workbench');
  await button(page, 'Ask for a lesson').click();
}

/** By its question: on the page before the lesson, "Look closely" is an "Ok" too. */
const turnOnCamera = (page: Page): Promise<void> =>
  page
    .getByRole('dialog', { name: 'Do you want to turn on your camera??' })
    .getByRole('button', { name: 'Ok' })
    .click();

/** The button that asks first, and the one that means it. */
const leaveButtons = (page: Page): Locator[] =>
  [page, page.getByRole('dialog')].map((place) => place.getByRole('button', { name: 'Leave room' }));

async function leave(page: Page): Promise<void> {
  for (const way of leaveButtons(page)) await way.click();
  await expect(page.getByRole('dialog', { name: 'Leave room' })).toBeHidden();
}

test.describe('with a camera', () => {
  test.use({ isOnCamera: true });

  test('a lesson goes on after ten seconds without a network and after a reload, and leads to the next one', async ({
    page,
    browser,
    baseURL,
    service,
  }) => {
    // In a window of its own: of several pages in one window the browser draws only the first at full speed.
    const teacher = await browser.newPage({ baseURL });
    await Promise.all([page, teacher].map(watchMedia));
    await teacher.goto('/teacher');
    await openAs(page, MINH);
    const network = await networkOf(page);
    const bothHearAndSee = () => Promise.all([page, teacher].map((side) => expectFlow(side)));

    await askForLesson(page);
    await expect(page.getByText('Calling your teacher...')).toBeVisible();
    await button(teacher, 'Accept Minh').click();
    await turnOnCamera(page);
    await bothHearAndSee();

    await button(page, 'Chat').click();
    await page.getByPlaceholder('Aa').fill('I was just going to');
    await network.cut();
    await service.control('teacher', { do: 'message', text: 'Are you still there?', minutes: 20 });
    await page.waitForTimeout(10_000);
    await network.restore();
    // The voices are back at once. After a cut a browser waits two seconds before it asks for a whole picture.
    await Promise.all([page, teacher].map((side) => expectFlow(side, 3000, ['sound'])));
    await bothHearAndSee();
    expect(await connectionsOf(page)).toBe(1);
    await expect(page.getByText('Are you still there?')).toBeVisible();

    await page.reload();
    await turnOnCamera(page);
    await bothHearAndSee();
    await button(page, 'Chat').click();
    await expect(page.getByText('Are you still there?')).toBeVisible();
    await expect(page.getByPlaceholder('Aa')).toHaveValue('I was just going to');
    expect(await service.requests('/rooms/accept')).toHaveLength(1);

    await button(teacher, 'End lesson').click();
    await teacher.getByRole('dialog').getByRole('button', { name: 'End lesson' }).click();
    await expect(page.getByText('The class has ended.')).toBeVisible();
    await teacher.close();
    for (const [text, way] of [
      ['Please evaluate the teacher.', 'Close'],
      ['Congratulations! You have finished the session!', 'Ok'],
      ["Let's review what you learned in this session!!", 'Skip'],
    ] as const) {
      const view = page.getByRole('dialog').filter({ hasText: text });
      await view.getByRole('button', { name: way }).click();
    }
    await expect(page.getByRole('tab', { selected: true, name: 'Topics' })).toBeVisible();
    await askForLesson(page);
    await expect(page.getByRole('timer')).toBeVisible();
  });
});

/** What the learner reads, noted with every frame: the first of these words, and each change once. */
async function notePages(page: Page, words: string[]): Promise<() => Promise<string[]>> {
  await page.evaluate((marks) => {
    const seen: string[] = [];
    const look = () => {
      const text = document.body.innerText;
      const mark = marks.find((word) => text.includes(word)) ?? 'other';
      if (mark !== seen.at(-1)) seen.push(mark);
      requestAnimationFrame(look);
    };
    look();
    Object.assign(window, { seen });
  }, words);
  return () => page.evaluate(() => (window as unknown as { seen: string[] }).seen);
}

test('from a search or a call the learner sees the lesson next, and from there the app', async ({ page, service }) => {
  // Also when the lesson's code comes late.
  await page.route(/RoomScreen/, async (route) => {
    await page.waitForTimeout(1500);
    await route.continue();
  });
  await openAs(page, LINH);
  await page.goto('/workbench');
  await button(page, 'Ask for a lesson').waitFor();
  const pages = await notePages(page, ['Reject', 'Room ended', 'Emoji', 'Calling your teacher']);

  await button(page, 'Ask for a lesson').click();
  await leave(page);
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await service.control('teacher', { do: 'offer', learner: LINH });
  await button(page, 'Accept').click();
  await expect(button(page, 'Leave room')).toBeVisible();
  await expect(button(page, 'Reject')).toBeHidden();
  await expect.poll(pages).toEqual(['other', 'Calling your teacher', 'Emoji', 'other', 'Reject', 'Emoji']);
});

test('two quick taps count as one, whatever they open', async ({ page, service }) => {
  const tapTwice = async (target: Locator) => {
    await target.click({ trial: true });
    const { x, y, width, height } = (await target.boundingBox())!;
    for (let tap = 0; tap < 2; tap++) {
      await page.mouse.click(x + width / 2, y + height / 2);
      await page.waitForTimeout(150);
    }
  };
  await service.control('teacher', { auto: false });
  await openAs(page, LINH);
  await askForLesson(page);
  await expect(page.getByText('Calling your teacher...')).toBeVisible();
  await service.control('teacher', { do: 'offer' });
  for (const way of leaveButtons(page)) await tapTwice(way);
  await expect(page.getByRole('dialog', { name: 'Why did you leave the room?' })).toBeVisible();
  await tapTwice(button(page, 'Close'));
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByRole('tab', { selected: true, name: 'Courses' })).toBeVisible();
  expect(await service.requests('/rooms/leave')).toHaveLength(1);
});

test('a call can be rejected, and the next one leads from an open sheet into the lesson', async ({ page, service }) => {
  const ring = () => service.control('teacher', { do: 'offer', learner: LINH });
  await openAs(page, LINH);
  const otherTab = await page.context().newPage();
  await otherTab.goto('/');
  await otherTab.getByRole('tablist').waitFor();
  await ring();
  await button(otherTab, 'Accept').waitFor();
  await button(page, 'Reject').click();
  await expect(button(page, 'Accept')).toBeHidden();
  await expect(button(otherTab, 'Accept')).toBeHidden({ timeout: 5000 });
  await otherTab.close();

  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Settings').click();
  await button(page, 'Log out').click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await ring();
  await button(page, 'Accept').click();
  await expect(button(page, 'Leave room')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(button(page, 'Turn off microphone')).toBeEnabled();
  expect(await service.requests('/rooms/reject')).toHaveLength(1);
});

test('a call on a phone that lies can be answered, and leaves no dialog over the lesson', async ({ page, service }) => {
  await page.setViewportSize({ width: 740, height: 360 });
  await openAs(page, LINH);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Settings').click();
  await button(page, 'Delete account').click();
  await service.control('teacher', { do: 'offer', learner: LINH });
  await expect(button(page, 'Accept')).toBeInViewport({ ratio: 1 });
  await button(page, 'Accept').click();
  await expect(button(page, 'Leave room')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('the bell tells of news, and a notification leads to its place', async ({ page, service }) => {
  await openAs(page, MINH);
  await button(page, 'Notifications (2)').click();
  await button(page, /^Three new topics/).click();
  await expect(page.getByRole('tab', { selected: true, name: 'Topics' })).toBeVisible();
  await expect(button(page, 'Notifications')).toHaveAccessibleName('Notifications');
  await expect.poll(() => service.requests('/read')).toMatchObject([{ status: 200 }]);
});

test('a lesson in a browser that refuses voices says so, and how to go on, until they are there', async ({ page }) => {
  await page.addInitScript(() => Object.assign(window, { kept: RTCPeerConnection, RTCPeerConnection: undefined }));
  await openAs(page, LINH);
  await askForLesson(page);
  const notice = page.getByRole('status').filter({ hasText: "The sound can't start. Please write in the chat" });
  await expect(notice).toBeVisible();
  await expect(page.getByRole('img', { name: 'Connected' })).toBeVisible();

  await page.evaluate(() =>
    Object.assign(window, { RTCPeerConnection: (window as unknown as { kept: unknown }).kept }),
  );
  await expect(button(page, 'Turn off microphone')).toBeEnabled({ timeout: 20_000 });
  await expect(notice).toBeHidden();
});

test('a browser elsewhere in the network, which opens neither microphone nor camera, lets the learner listen', async ({
  page,
}) => {
  await watchMedia(page);
  await page.addInitScript(() => {
    // Only https pages and this machine's own have these.
    Reflect.deleteProperty(Crypto.prototype, 'randomUUID');
    Reflect.deleteProperty(Navigator.prototype, 'mediaDevices');
  });
  await openAs(page, LINH);
  await askForLesson(page);
  await expectFlow(page, 20_000, ['sound']);
  await expect(button(page, 'Turn on microphone')).toBeVisible();
});

test('a refused microphone is explained before anybody is called', async ({ page, context, service }) => {
  await openAs(page, LINH);
  // Whatever is not granted here is refused.
  await context.clearPermissions();
  await context.grantPermissions([]);
  await askForLesson(page);
  await expect(page.getByRole('dialog')).toContainText('Grant Camera and micro permission');
  expect(await service.requests('/rooms/request')).toEqual([]);
});

/** A level result below the course. */
const levelResult = (id: number | string) => ({
  id,
  type: 1,
  data: { level_up: { rating_type: 2, level_up_action: 3, level_history_id: id, level: -1 } },
});

/** What the service says about a lesson that was the last of its course, and was left too early. */
async function endCourse(service: Service): Promise<void> {
  const say = (path: string, data: unknown, more: object = {}) =>
    service.fault({ path, status: 200, body: { error_code: 0, data, ...more }, times: 1, delayMs: 300 });
  await say('/rooms/leave', {}, { error_code: 315, message: 'Please stay until the end.' });
  await say('/rooms/room-completion-info/', { is_room_completed: true, is_max_level: true, topic_revise_type: 3 });
  await say('/user/popups', [levelResult(9)]);
}

test('popups follow a lesson one at a time, the most important first', async ({ page, service }) => {
  await openAs(page, LINH);
  await askForLesson(page);
  await expect(button(page, 'Leave room')).toBeVisible();
  await endCourse(service);
  await leave(page);

  const popup = page.getByRole('dialog');
  for (const [text, close] of [
    ['Chúc mừng bạn đã hoàn thành khóa học', 'Close'],
    ['Why did you leave the room?', 'Close'],
    ['Please stay until the end.', 'Agree'],
    ["Sorry, you haven't fit for Tavo yet", 'Ok'],
  ] as const) {
    await expect(popup).toHaveCount(1);
    await expect(popup).toContainText(text);
    await popup.getByRole('button', { name: close }).click();
  }
  await expect(popup).toHaveCount(0);
});

const sayPopups = (service: Service, ...data: object[]) =>
  service.fault({ path: '/user/popups', status: 200, body: { error_code: 0, data }, times: 1 });

test('a call comes before a popup, and a popup before a banner', async ({ page, context, service }) => {
  const ring = () => service.control('teacher', { do: 'offer', learner: LINH });
  const image = { url: '/images/banners/1.svg', width: 1200, height: 600 };
  const banner = { id: 1, position: 'fullscreen', url: '/pages/offer', delay: 1, thumb: image.url, image };
  await service.fault({ path: '/v1.2/banners', status: 200, body: { error_code: 0, data: [banner] } });
  await openAs(page, LINH);
  await sayPopups(service, levelResult(1));
  await ring();
  await button(page, 'Reject').waitFor();
  await page.waitForTimeout(2000);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, 'Reject').click({ timeout: 5000 });

  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText("Sorry, you haven't fit for Tavo yet");
  await expect(dialog).toHaveCount(1);
  await button(page, 'Ok').click();
  const card = page.getByRole('dialog', { name: 'See details' });
  await test.step('the banner follows the mouse and opens nothing', async () => {
    await card.getByRole('button', { name: 'See details' }).hover();
    await page.mouse.down();
    await page.mouse.move(195, 480, { steps: 5 });
    await page.mouse.up();
    await expect(card).toBeVisible();
    expect(context.pages()).toHaveLength(1);
  });

  await sayPopups(service, levelResult(2));
  await ring();
  await button(page, 'Accept').click();
  await expect(button(page, 'Leave room')).toBeVisible();
  await expect(dialog).toHaveCount(0);
  // The teacher has come: whoever leaves now is asked to rate.
  await expect(page.getByRole('timer')).toHaveText(/^2[34]:/);
  await leave(page);
  await expect(dialog).toContainText('Please evaluate the teacher.');
});

test('a popup that cannot be drawn makes way for the next one', async ({ page, service }) => {
  // No request can carry this id.
  await sayPopups(service, levelResult('..'), levelResult(2));
  await openAs(page, LINH);
  await expect(page.getByRole('dialog')).toContainText("Sorry, you haven't fit for Tavo yet");
});
