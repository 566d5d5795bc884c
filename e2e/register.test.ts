/*
 * Browser tests of the questions a newcomer answers after signing up, such as name, level and
 * goals, and of the slides shown before that. Two helpers sign up, by phone from `/home` or by
 * email from `/abroad`, and leave the page at the first question. The answers are gathered on the
 * way and saved together at the end, which the tests check in the bodies sent to
 * `/users/update-profile`. Other tests slow down the browser or the server, to see whether a
 * turning page arrives and where the learner is led afterwards.
 */
import type { Locator, Page } from '@playwright/test';

import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const heading = (page: Page, name: string): Locator => page.getByRole('heading', { name });
const next = (page: Page): Locator => page.getByRole('button', { name: 'Next' });
const choice = (page: Page, name: string): Locator => page.getByRole('button', { name });

async function signUpAtHome(page: Page): Promise<void> {
  await page.goto('/home');
  await page.getByRole('button', { name: 'Register by phone number' }).click();
  await page.getByRole('textbox', { name: 'Enter phone number' }).fill('0912345678');
  await page.getByRole('textbox', { name: 'Enter password' }).fill('first-lesson');
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('textbox', { name: 'Confirm phone number' }).fill('123456');
  await page.getByRole('button', { name: 'Continue' }).click();
}

async function signUpAbroad(page: Page): Promise<void> {
  await page.goto('/abroad');
  // Three presses lead past the slides to the sign-up buttons.
  for (let slide = 0; slide < 3; slide++) await next(page).click();
  await page.getByRole('button', { name: 'Sign up with Email' }).click();
  await page.getByRole('textbox', { name: 'Email' }).fill('new@tavo.example');
  await page.getByRole('textbox', { name: 'Enter password' }).fill('first-lesson');
  await page.getByRole('button', { name: 'Continue' }).click();
}

test.describe('in Vietnam', () => {
  // No step of the test below names a country, yet the saved profile must hold 'VN', the region of
  // this locale.
  test.use({ locale: 'en-VN' });

  test('a newcomer answers all questions, and one press saves them once', async ({ page, service }) => {
    await signUpAtHome(page);
    const name = page.getByRole('textbox', { name: 'Name' });
    // The space gets this name refused, as 'Mai' alone passes below. `fill` replaces the whole
    // text, so nothing is left of the first try.
    await name.fill('Mai Anh');
    await expect(page.getByText('Do not contain special characters')).toBeVisible();
    await expect(next(page)).toBeDisabled();

    await test.step('"Enter" leads on, and the new question has the focus', async () => {
      await name.fill('Mai');
      await name.press('Enter');
      await expect(heading(page, 'You are ...')).toBeFocused();
      // Looking by role skips hidden elements, so this also holds if the old question is still in
      // the document but hidden.
      await expect(name).toHaveCount(0);
    });

    await choice(page, 'Worker').click();
    await next(page).click();
    await test.step('back at once: the page stays where the learner went', async () => {
      await choice(page, 'Average').click();
      await next(page).click();
      // Goes back while the turn to the goals may still be running. After the second below, late
      // scrolling is over, and the level question must be wholly in view with the progress at 3 /
      // 5.
      await page.goBack();
      await expect(heading(page, 'Choose your level')).toBeFocused();
      await page.waitForTimeout(1000);
      await expect(heading(page, 'Choose your level')).toBeInViewport({ ratio: 1 });
      await expect(page.getByRole('progressbar', { name: '3 / 5' })).toBeVisible();
    });

    await test.step('goals that could not be had are asked for again', async () => {
      await service.fault({ path: '/users/preference-hashtags', status: 500 });
      // Replaces 'Average' from the first visit; the later choice is the one saved, as
      // `temp_level: 3`.
      await choice(page, 'Good').click();
      await next(page).click();
      await choice(page, 'Retry').click();
      await choice(page, 'Life abroad').click();
      await choice(page, 'An exam').click();
    });

    await test.step('the reason of a refusal can be read, whatever its status', async () => {
      // The number in the text keeps the second refusal from being mistaken for the first, whose
      // message may still be on the page.
      for (const status of [200, 400]) {
        const message = `Not now (${status})`;
        await service.fault({ path: '/users/update-profile', status, body: { error_code: 7, message } });
        await next(page).click();
        await expect(page.getByText(message)).toBeVisible();
      }
    });

    await next(page).dblclick();
    await expect(heading(page, 'Your Goal')).toHaveCount(0);
    // Read already: the greeting needs the room.
    await expect(page.getByText('Not now (400)')).toHaveCount(0, { timeout: 1000 });
    const saves = await service.requests('/users/update-profile');
    // Two refused tries and one save from the double press make three; a fourth would mean that
    // both presses were sent.
    expect(saves).toHaveLength(3);
    // `toEqual` compares arrays in order, so 303 has to come before 302.
    expect(saves.at(-1)?.body).toEqual({
      name: 'Mai',
      temp_level: 3,
      audience_type: 15000,
      preference_hashtags: [303, 302],
      nationality: 'VN',
    });
  });
});

test('a newcomer from abroad also tells the country, and after a reload begins anew', async ({ page, service }) => {
  await signUpAbroad(page);
  const name = page.getByRole('textbox', { name: 'Name' });
  await name.fill('Somchai');

  await test.step('the device knows a country; back closes the list of the others first', async () => {
    await choice(page, 'Country: United States').click();
    await expect(page.getByRole('radio', { name: 'United States', exact: true })).toBeVisible();
    // Back must close the list and stay on the question, which the name typed before still shows.
    await page.goBack();
    await expect(page.getByRole('radio')).toHaveCount(0);
    await expect(name).toHaveValue('Somchai');
    await choice(page, 'Country: United States').click();
    await page.getByRole('textbox', { name: 'Search' }).fill('thai');
    await page.getByRole('radio', { name: 'Thailand' }).click();
  });

  await next(page).click();
  await expect(heading(page, 'Choose your level')).toBeFocused();
  // The reload drops the typed name and the choice of Thailand. The profile saved at the end
  // therefore has 'Chai' and 'US', the country offered at first.
  await page.reload();
  await expect(heading(page, 'Choose your name & country')).toBeVisible();
  await expect(next(page)).toBeDisabled();
  await name.fill('Chai');

  await test.step('a device that is too slow to begin the turn makes it all the same', async () => {
    await page.evaluate(() => {
      // The real method is kept before it is replaced, and needs the element as its `this`.
      const move = Element.prototype.scroll as (this: Element, to?: ScrollToOptions) => void;
      Element.prototype.scroll = function (this: Element, to?: ScrollToOptions) {
        // A smooth scroll reports a `scroll` event but moves nothing. Calls without the animation
        // still move, so the page can arrive by one of those.
        if (to?.behavior === 'smooth') this.dispatchEvent(new Event('scroll'));
        else move.call(this, to);
      } as typeof Element.prototype.scroll;
    });
    await next(page).click();
    await page.waitForTimeout(1000);
    await expect(heading(page, 'Choose your level')).toBeInViewport({ ratio: 1 });
  });

  await choice(page, 'Basic').click();
  await next(page).click();
  await choice(page, 'Travel').click();
  await next(page).click();
  await expect(heading(page, 'Your Goal')).toHaveCount(0);
  // There is no `audience_type` here, unlike in the test above: the question 'You are ...' was not
  // asked on this way.
  expect((await service.requests('/users/update-profile')).map(({ body }) => body)).toEqual([
    { name: 'Chai', temp_level: 1, preference_hashtags: [102], nationality: 'US' },
  ]);

  await page.reload();
  await expect(page.getByText('Choose your name & country')).toHaveCount(0);
});

const SET_UP = { error_code: 0, data: [{ type: 'test_trial' }] };

// Each row holds the learner, the answer to the request for the next step, and where it must lead.
// The same learner gets to the first lesson with `SET_UP` but to the tabs with a 500, while the
// last one gets to the lesson in spite of the 500.
for (const [learner, answer, leadsTo] of [
  ['bella@tavo.example', undefined, 'the tabs'],
  ['chai@tavo.example', { status: 200, body: SET_UP }, 'the first lesson'],
  ['chai@tavo.example', { status: 500 }, 'the tabs'],
  ['emma@tavo.example', { status: 500 }, 'the first lesson'],
] as const) {
  const said = answer ? `, told ${answer.status === 200 ? 'to set up a lesson' : 'nothing'}` : '';
  test(`${learner}, who was asked for one thing more${said}, goes on to ${leadsTo}`, async ({ page, service }) => {
    // Without a nationality, a learner who already has an account is asked the questions again.
    // The name need not be typed: 'Next' can be pressed at once.
    await service.control('learner', { learner, nationality: null });
    await openAs(page, learner, heading(page, 'Choose your name & country'));
    await next(page).click();
    await choice(page, 'Good').click();
    await next(page).click();
    await choice(page, 'An exam').click();
    // The spread comes last, and spreading `undefined` adds nothing, so the first row has the
    // delay alone.
    await service.fault({ path: '/configurations/ui-blocks?source=get_started', delayMs: 1000, ...answer });
    await next(page).click();
    await expect.poll(() => service.requests('/users/update-profile')).toHaveLength(1);
    // Still within the delay of 1000 ms: the profile is saved, but where to go is not known yet,
    // so the goal question must stay in place.
    await page.waitForTimeout(500);
    await expect(heading(page, 'Your Goal')).toBeVisible();
    if (leadsTo === 'the tabs') await expect(page.getByRole('tablist')).toBeVisible();
    else await expect(choice(page, "Let's set up your Trial Session!")).toBeVisible();
  });
}

test("a device that is busy while a page turns doesn't take the turn back", async ({ page }) => {
  await page.goto('/abroad');
  await next(page).waitFor();
  await page.evaluate(() => {
    const work = () => {
      // Spins for 700 ms without yielding, so the page's timers and other handlers have to wait.
      const end = performance.now() + 700;
      while (performance.now() < end);
    };
    // Scroll events of an element don't bubble, so `capture` is needed to catch them at the
    // window. `once` stalls the page a single time, at the first sign of movement.
    addEventListener('scroll', work, { capture: true, once: true });
  });
  await next(page).click();
  // More than twice the stall, so a turn that is taken back has time to show.
  await page.waitForTimeout(1500);
  await expect(page.getByText('Talk 1-1 with 1000+ qualified teachers')).toBeInViewport();
});

test('a slide shimmers until its picture has come', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  let send = () => {};
  const isSent = new Promise<void>((resolve) => (send = resolve));
  // Must be in place before `goto`. The picture is held until `send` is called, which keeps the
  // slide loading for as long as the first check needs.
  await page.route('**/icons/slide_one.svg', (route) => isSent.then(() => route.continue()));
  await page.goto('/abroad');
  const lights = () =>
    page.evaluate(() => {
      // The shimmer is known by its look: an element inside an `aria-hidden` one whose computed
      // background is a linear gradient. One is expected while the picture is held, none after it
      // has come.
      const views = [...document.querySelectorAll('[aria-hidden] *')];
      return views.filter((view) => getComputedStyle(view).backgroundImage.startsWith('linear-gradient')).length;
    });
  await expect.poll(lights).toBe(1);
  send();
  await expect.poll(lights).toBe(0);
});
