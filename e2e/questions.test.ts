/*
 * Browser tests of a quiz's question pages: the sounds they play, how an answer is sent and
 * judged, and whether the buttons fit a small screen. `startQuiz` swaps the page's `Audio` for a
 * class that records its instances, opens the app and hands out the locators the tests share.
 * `heard` reads that record and returns the bare names of the recordings that are not paused, so
 * it needs `startQuiz` to have run and sees sounds made with `new Audio`.
 */
import type { Page } from '@playwright/test';

import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';

/** What the page plays right now: recordings of the service, or sounds of the app's own. */
const heard = (page: Page, folder: 'sounds' | 'assets') =>
  page.evaluate(
    (part) =>
      (window as unknown as { players: HTMLAudioElement[] }).players
        .filter(({ paused, src }) => !paused && src.includes(part))
        .map(({ src }) => decodeURIComponent(src).replace(/.*\/|(\.\w+)?\.wav.*/g, '')),
    `/${folder}/`,
  );

async function startQuiz(page: Page) {
  // Has to be added before `openAs` loads the app: an init script runs ahead of the page's own
  // scripts at each load, so `players` also starts empty again after a reload.
  await page.addInitScript(() => {
    const players: HTMLAudioElement[] = [];
    const Kept = class extends Audio {
      constructor(src?: string) {
        super(src);
        players.push(this);
      }
    };
    Object.assign(window, { players, Audio: Kept });
  });
  await openAs(page, MINH);
  await page.getByRole('button', { name: 'Start Quiz' }).first().click();
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  return {
    answer: (name: string | RegExp) => page.getByRole('radio', { name, exact: true }),
    listen: (text: string | RegExp) => page.getByRole('button', { name: text }),
    check: button('Kiểm tra'),
    next: button('Next question'),
    previous: button('Previous question'),
    verdict: page.getByText(/^(Correct|Wrong)$/),
  };
}

test('one recording is heard at a time, and none of a question that was left', async ({ page }) => {
  const { answer, listen, check, next } = await startQuiz(page);
  const question = listen(/^Listen: Which word means/);
  await listen('Listen: luggage').click();
  // Polled, since playing may start some time after the click. `heard` cuts off the path and the
  // ending, so '/sounds/luggage.wav' becomes 'luggage'. Comparing the whole array also shows that
  // no second recording plays along.
  await expect.poll(() => heard(page, 'sounds')).toEqual(['luggage']);
  await question.click();
  await expect.poll(() => heard(page, 'sounds')).toEqual([expect.stringMatching(/^Which word means/)]);
  await question.click();
  expect(await heard(page, 'sounds')).toEqual([]);
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);

  await answer('luggage').click();
  await check.click();
  let send = () => {};
  // The executor runs at once, so `send` holds the real resolver before the route can need it.
  // Until it is called, the recording of the second question stays on its way.
  const isSent = new Promise<void>((resolve) => (send = resolve));
  await page.route('**/sounds/Which*', async (route) => {
    await isSent;
    // `continue` may reject when the request was given up meanwhile, and the catch keeps that from
    // failing the test.
    await route.continue().catch(() => undefined);
  });
  await next.click();
  await listen(/^Listen: Which word goes/).click();
  await expect(listen(/^Listen: Which word goes/)).toHaveAttribute('aria-pressed', 'true');
  await page.getByRole('button', { name: 'Previous question' }).click();
  await expect(answer('luggage, Correct')).toBeVisible();
  send();
  // Silence can't be polled for, because the first look would already pass. Half a second gives a
  // late recording time to start, so that the check below would notice it.
  await page.waitForTimeout(500);
  expect(await heard(page, 'sounds')).toEqual([]);
});

test('an answer is sent once, again after a refusal, and stays as it was judged', async ({ page, service }) => {
  const { answer, check, next, previous, verdict } = await startQuiz(page);
  const sent = async () => (await service.requests('/quiz/submit')).length;
  await expect(check).toBeDisabled();
  await next.click();
  // The lookahead picks an option whose name does not begin with 'luggage', the right answer, so
  // the verdict is sure to be 'Wrong'.
  await answer(/^(?!luggage)/)
    .first()
    .click();

  // The refusal takes 500 ms, so the second half of the double press falls while the first answer
  // is still on its way. A count of one shows that it sent nothing.
  await service.fault({ path: '/quiz/submit', body: { error_code: 1, message: 'Not now.' }, delayMs: 500 });
  await check.dblclick();
  await expect(check).toBeEnabled();
  expect(await sent()).toBe(1);
  await expect(verdict).toHaveCount(0);
  await check.press('Enter');
  await expect(verdict).toHaveText('Wrong');
  await expect(next).toBeFocused();
  await expect(page.getByText('Correct answer: luggage')).toBeVisible();
  await expect(answer('luggage, Correct')).toBeDisabled();
  await expect(answer(/, Wrong$/)).toBeChecked();

  await next.click();
  await expect(verdict).toHaveCount(0);
  await expect(answer('departure')).toBeVisible();
  await previous.click();
  await expect(verdict).toHaveText('Wrong');
  await expect(previous).toHaveCount(0);
});

test('the last three minutes can be heard, until the last verdict or until the learner gives up', async ({
  page,
  service,
}) => {
  // 182 seconds are two more than three minutes: at first there is quiet, and the sound sets in
  // when the timer shows 03:00. With a single question, its verdict is also the last.
  await service.control('quizzes', { seconds: 182, questions: 1 });
  const { answer, check } = await startQuiz(page);
  await answer('luggage').click();
  expect(await heard(page, 'assets')).not.toContain('atmosphere');
  await expect(page.getByRole('timer')).toHaveText('03:00');
  await expect.poll(() => heard(page, 'assets')).toContain('atmosphere');
  await check.click();
  await expect.poll(() => heard(page, 'assets')).not.toContain('atmosphere');
  await page.goBack();

  // With the result failing, giving up ends at a Retry button, and the sound has to be gone there
  // too.
  await service.fault({ path: '/quiz/*/result', status: 500 });
  await page.getByRole('button', { name: 'Start Quiz' }).first().click();
  await expect.poll(() => heard(page, 'assets')).toContain('atmosphere');
  await page.getByRole('button', { name: 'Go back' }).click();
  await page.getByRole('button', { name: 'Give up' }).click();
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  expect(await heard(page, 'assets')).not.toContain('atmosphere');
});

test('at 200 % zoom a quiz can still be gone through', async ({ page }) => {
  // A window of 390 by 844 at 200 % zoom leaves 195 by 422 CSS pixels. `ratio: 1` below asks for
  // each button to be wholly in view.
  await page.setViewportSize({ width: 195, height: 422 });
  const { answer, check, next, previous } = await startQuiz(page);
  await answer('luggage').click();
  await check.click();
  await next.click();
  for (const button of [previous, check, next]) await expect(button).toBeInViewport({ ratio: 1 });
});
