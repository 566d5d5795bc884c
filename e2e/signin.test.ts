/*
 * Drives the app in a browser through its way in and out: language, sign-in, refusals, renewed
 * tokens, log-out and a lost network. Requests go to a service that the tests steer through the
 * `service` fixture, which delays or spoils answers, ends sessions and lists the requests it got.
 * Many tests race an answer against a step of the learner, so they start to wait for an event
 * before the step that causes it. Where something must not happen, a fixed pause comes before the
 * check, which would otherwise pass too early.
 */
import type { Route } from '@playwright/test';

import { holdAnswer } from './holdAnswer.ts';
import { openAs } from './openAs.ts';
import { fillLogin, PASSWORD, signIn } from './signIn.ts';
import { expect, test } from './test.ts';

test.describe('the welcome screen', () => {
  test.use({ locale: 'vi-VN' });

  test('speaks the device’s language, and the chosen one from then on', async ({ page }) => {
    // Stays undefined if the route below matches no request, and then the check for an empty text
    // fails too.
    let shownBefore: string | undefined;
    // Holds back the script with the Vietnamese texts for half a second and reads the screen just
    // before letting it go. Anything painted by then would be in another language, or without its
    // texts.
    await page.route(/\/vi-\w+\.js$/, async (route) => {
      await page.waitForTimeout(500);
      shownBefore = await page.locator('#root').innerText();
      await route.continue();
    });
    await page.goto('/');
    await expect(page.getByText('Luyện nói tiếng Anh')).toBeVisible();
    expect(shownBefore).toBe('');
    await expect(page.locator('html')).toHaveAttribute('lang', 'vi');

    await page.getByTestId('changeLanguage').click();
    await page.getByRole('radio', { name: 'English' }).click();
    await expect(page.getByText('Already a member? Log in')).toBeVisible();
    await expect(page.locator('html')).toHaveAttribute('lang', 'en');

    // The browser's locale is still vi-VN, so English after a reload can only come from the choice
    // that was kept.
    await page.reload();
    await expect(page.getByText('Already a member? Log in')).toBeVisible();
  });
});

test.describe('where one reads from right to left', () => {
  test.use({ locale: 'ar' });

  test('the layout turns with the texts', async ({ page }) => {
    await page.goto('/');
    const button = page.getByRole('button', { name: 'Register by phone number' });
    await expect(button.getByText('Register')).toHaveCSS('direction', 'rtl');
    const corner = await page.getByTestId('changeLanguage').boundingBox();
    // Read from right to left, the corner for the language is the left one. A missing box gives
    // undefined, which fails here as well.
    expect(corner?.x).toBeLessThan(100);
  });
});

/**
 * Each row holds the name to sign in with, the tabs in the order of the bar, and the tab that is
 * open after signing in.
 */
const learners = [
  ['0900000001', ['Topics', 'Courses', 'Teachers', 'Profile', 'See more'], 'Courses'],
  ['bella@tavo.example', ['Speaking', 'Teachers', 'Pricing', 'Profile'], 'Pricing'],
  ['chai@tavo.example', ['Speaking', 'Teachers', 'Saved', 'Profile'], 'Speaking'],
  ['0900000004', ['Topics', 'Courses', 'Teachers', 'Profile', 'See more'], 'Topics'],
  ['emma@tavo.example', ['Get started', 'Teachers', 'Speaking', 'Pricing', 'Profile'], 'Get started'],
  ['0900000006', ['Get started', 'Topics', 'Courses', 'Teachers', 'See more'], 'Get started'],
] as const;

for (const [name, tabs, opened] of learners) {
  test(`${name} signs in and opens on ${opened}`, async ({ page }) => {
    await signIn(page, name);
    const bar = page.getByRole('tablist');
    // Each label may stand several times in a row, as a tab can hold its text twice. For the third
    // learner the pattern is ^(Speaking)+(Teachers)+(Saved)+(Profile)+$, so a missing, additional
    // or misplaced tab fails.
    await expect(bar).toHaveText(new RegExp(`^${tabs.map((tab) => `(${tab})+`).join('')}$`));
    await expect(bar.getByRole('tab', { selected: true, name: opened })).toBeVisible();

    await page.reload();
    await expect(bar.getByRole('tab', { selected: true, name: opened })).toBeVisible();
  });
}

test('a sign-in that is answered late takes nobody’s place', async ({ page }) => {
  const openLogin = () => page.getByRole('button', { name: 'Already a member? Log in' }).click();
  // A promise runs its executor at once, so the real resolver has replaced this empty function
  // before the route can need it.
  let release: () => void = () => undefined;
  const released = new Promise<void>((resolve) => (release = resolve));
  // The request reaches the service right away and only its answer waits. The late answer is thus
  // a genuine, successful sign-in.
  const answerLate = async (route: Route) => {
    const response = await route.fetch();
    await released;
    await route.fulfill({ response });
  };
  // With `times: 1` the first login is held and the second, of the other learner, passes
  // untouched.
  await page.route('**/auth/login', answerLate, { times: 1 });
  await page.goto('/');
  await openLogin();
  await fillLogin(page, '0900000004');
  await page.getByTestId('login.loginButton').click();
  await page.goBack();
  await openLogin();
  await fillLogin(page, '0900000001');
  await page.getByTestId('login.loginButton').click();
  // The two learners open on different tabs: 0900000001 on Courses, 0900000004 on Topics. If the
  // late answer took over, this tab would no longer be the selected one.
  const courses = page.getByRole('tab', { selected: true, name: 'Courses' });
  await expect(courses).toBeVisible();

  // Listens before the release, since the event could otherwise pass unnoticed. The second login
  // has finished by now, so the next one to finish is the one held back.
  const late = page.waitForEvent('requestfinished', (request) => request.url().endsWith('/auth/login'));
  release();
  await late;
  // Gives the page time to act on the late answer. Courses is selected already, so a check made at
  // once would prove nothing.
  await page.waitForTimeout(1000);
  await expect(courses).toBeVisible();
});

test('whoever has left the login page is signed in by no answer that was still on its way', async ({
  page,
  service,
}) => {
  await page.goto('/');
  // Leaves the login page during a different request of the sign-in in each round. A round ends on
  // the welcome screen, where the next one begins.
  for (const path of ['/auth/login', '/users/missing-information', '/users/me']) {
    await page.getByRole('button', { name: 'Already a member? Log in' }).click();
    await fillLogin(page, '0900000004');
    await service.fault({ path, delayMs: 1000 });
    const late = page.waitForEvent('requestfinished', (request) => request.url().endsWith(path));
    // Going back before the request is sent would test something else, so the step waits until it
    // is on its way. With a delay of 1000 ms the answer is then still to come.
    const asked = page.waitForRequest((request) => request.url().endsWith(path));
    await page.getByTestId('login.loginButton').click();
    await asked;
    await page.goBack();
    await late;
    await page.waitForTimeout(1000);
    await expect(page.getByRole('button', { name: 'Already a member? Log in' })).toBeVisible();
    // The welcome screen alone is not enough: a token left in the storage would sign the learner
    // in at the next start.
    expect(await page.evaluate(() => localStorage.getItem('tavo:access_token'))).toBeNull();
  }
  await test.step('nor does a refusal follow', async () => {
    await page.getByRole('button', { name: 'Already a member? Log in' }).click();
    await fillLogin(page, '0900000004', 'not-my-password');
    await service.fault({ path: '/auth/login', delayMs: 1000 });
    const late = page.waitForEvent('requestfinished', (request) => request.url().endsWith('/auth/login'));
    await page.getByTestId('login.loginButton').click();
    await page.goBack();
    await late;
    // No dialog is there to begin with, so the count of zero means something only after a refusal
    // has had time to open one.
    await page.waitForTimeout(500);
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
});

test('a wrong password is explained, and nothing typed is lost', async ({ page }) => {
  await page.goto('/');
  await page.getByText('Already a member? Log in').click();
  const login = page.getByTestId('login.loginButton');

  // Seven characters are too few: the button stays disabled and the reason stands on the page,
  // with nothing sent.
  await fillLogin(page, '0900000004', '1234567');
  await expect(login).toBeDisabled();
  await expect(page.getByText('Password must be greater than 8')).toBeVisible();

  await fillLogin(page, '0900000004', 'not-my-password');
  // Enter is pressed in the field for the number, not in the one for the password, so both the
  // sending by key and the return of the focus to this field are tested.
  await page.getByTestId('login.phoneNumberInput').press('Enter');
  await expect(page.getByRole('dialog')).toContainText(/password/i);
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('login.phoneNumberInput')).toBeFocused();
  await expect(page.getByTestId('login.phoneNumberInput')).toHaveValue('0900000004');
  await expect(page.getByTestId('login.passwordInput')).toHaveValue('not-my-password');

  // The code starts as +1. Filling in "+84 900 000 004" has to change it to +84, or the number
  // would be sent with the wrong country.
  await test.step('a pasted number brings the code of its country along', async () => {
    await expect(page.getByTestId('login.phoneCodeInput')).toHaveText('+1');
    await fillLogin(page, '+84 900 000 004');
    await expect(page.getByTestId('login.phoneCodeInput')).toHaveText('+84');
  });
  // Two quick presses must still end in one signed-in app, even if the second finds the first
  // under way.
  await login.dblclick();
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('a number that names its country keeps it, also when the countries come later', async ({ page, service }) => {
  // Keeps the list of countries away for 1.5 seconds, so that the number is typed before the app
  // can look up its code.
  await service.fault({ path: '/configurations/phone-codes', delayMs: 1500 });
  await page.goto('/');
  await page.getByText('Already a member? Log in').click();
  const countries = page.waitForEvent('requestfinished', (request) => request.url().endsWith('/phone-codes'));
  await page.getByTestId('login.phoneNumberInput').fill('+84 900 000 004');
  await countries;
  // The list has arrived, but the page may still have to apply it. A default country that replaced
  // the typed one would show within this pause.
  await page.waitForTimeout(500);
  await expect(page.getByTestId('login.phoneCodeInput')).toHaveText('+84');
});

/**
 * Each row holds the name of the step, the path that refuses, the status, the message and the text
 * to be read. The first refuses with status 200 and an error code, the second sends an object for
 * a message, and the third repeats 28 characters a hundred times, which makes 2800.
 */
const refusals = [
  ['without a word', '/users/me', 200, undefined, 'Something went wrong'],
  ['that is no text', '/auth/login', 400, { phone: ['No.'] }, 'Something went wrong'],
  ['longer than the screen', '/auth/login', 400, 'This number cannot sign in. '.repeat(100), 'This number'],
] as const;

test('whatever the service refuses with, the learner reads something and goes on', async ({ page, service }) => {
  await page.goto('/');
  await page.getByText('Already a member? Log in').click();
  // Filled in once for all the refusals: each later press sends the same form, so a dialog that
  // emptied it would break the next step.
  await fillLogin(page, '0900000004');
  const ok = page.getByRole('button', { name: 'OK', exact: true });
  for (const [kind, path, status, message, text] of refusals) {
    await test.step(`a refusal ${kind}`, async () => {
      await service.fault({ path, status, body: { error_code: 1, message } });
      await page.getByTestId('login.loginButton').click();
      await expect(page.getByRole('dialog')).toContainText(text);
      // The whole button must be in view. A message of 2800 characters could push it off the
      // screen and leave the learner stuck in the dialog.
      await expect(ok).toBeInViewport({ ratio: 1 });
      await ok.click();
    });
  }
  // The error code outweighs the tokens beside it: the message is shown, and the next press still
  // finds the login button.
  await test.step('a refusal that brings tokens all the same', async () => {
    const data = { token: { access_token: 'a', refresh_token: 'r' } };
    await service.fault({ path: '/auth/login', status: 200, body: { error_code: 1, message: 'Not today.', data } });
    await page.getByTestId('login.loginButton').click();
    await expect(page.getByText('Not today.')).toBeVisible();
  });
  await page.getByTestId('login.loginButton').click();
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('a browser that forbids to keep anything has the whole app for as long as the page is open', async ({ page }) => {
  // The getters throw as soon as the property is read, before any method is called, so even a test
  // for the storage's presence fails. The script runs ahead of the page's own ones on every load,
  // the reload included.
  await page.addInitScript(() => {
    const get = () => {
      throw new DOMException('Access is denied', 'SecurityError');
    };
    for (const kind of ['localStorage', 'sessionStorage']) Object.defineProperty(window, kind, { get });
  });
  await signIn(page, '0900000004');
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(page.getByText('Minh')).toBeVisible();
  // With nothing kept, the session lived in the page alone and ends with it.
  await page.reload();
  await expect(page.getByText('Already a member? Log in')).toBeVisible();
});

test('expired tokens cost one refresh, a refused one ends at the welcome screen', async ({ page, service }) => {
  await openAs(page, '0900000004');
  // A page that is still busy would refresh too.
  await page.goto('about:blank');
  // Done while no page of the app is open, so the stored token is already out of date at the next
  // start.
  await service.session('0900000004', 'expire');
  await page.goto('/');
  await expect(page.getByRole('tablist')).toBeVisible();
  // The last request for the learner has to succeed, which shows that the app asked again with the
  // new token after the refresh.
  await expect.poll(async () => (await service.requests('/users/me')).at(-1)?.status).toBe(200);
  expect(await service.requests('/auth/refresh-token')).toHaveLength(1);

  // Stands for lists that an earlier run has stored. They must go when the session ends, or the
  // next learner could see them.
  await page.evaluate(() => localStorage.setItem('tavo:QUERY_CACHE', '"the lists of an earlier run"'));
  await service.session('0900000004', 'revoke');
  await page.reload();
  await expect(page.getByText('Already a member? Log in')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveText('Your session has ended. Please log in again.');
  expect(await page.evaluate(() => localStorage.getItem('tavo:QUERY_CACHE'))).toBeNull();
});

test('tabs that find their session run out together renew it once, and all go on', async ({
  page,
  context,
  service,
}) => {
  const renewals = () => service.requests('/auth/refresh-token');
  await openAs(page, '0900000004');
  await page.goto('about:blank');
  await service.session('0900000004', 'expire');
  // The renewal reaches the service, but its answer stays away until `answer` is called. This
  // leaves time to open a second tab in between.
  const answer = await holdAnswer(page, /refresh-token/);
  await page.goto('/');
  // Waits until the first tab's renewal is counted, because the fault set next would otherwise hit
  // that one.
  await expect.poll(async () => (await renewals()).length).toBe(1);

  // A service may take each token once: its refusal would come before the new tokens, and sign everybody out.
  await service.fault({ path: '/auth/refresh-token', status: 401, times: 99 });
  const other = await context.newPage();
  // A 401 shows that the second tab has found out about the expired token while the first is still
  // waiting for a new one.
  const refused = other.waitForResponse((response) => response.status() === 401);
  await other.goto('/');
  await refused;
  // Time enough for the second tab to send a renewal of its own, if it were not waiting for the
  // first.
  await other.waitForTimeout(1500);
  // Both listeners stand before the answer is let go. Each tab has to load its learner
  // successfully with the new token.
  const goOn = [page, other].map((tab) =>
    tab.waitForResponse((response) => response.url().endsWith('/users/me') && response.ok()),
  );
  answer();
  await Promise.all(goOn);
  for (const tab of [page, other]) await expect(tab.getByRole('tablist')).toBeVisible();
  expect(await renewals()).toHaveLength(1);
});

test('a refresh that gets no answer ends no session', async ({ page, service }) => {
  await openAs(page, '0900000004');
  await service.session('0900000004', 'expire');
  // A 503 says nothing about the session, unlike the refusal of a revoked token. The learner must
  // therefore stay signed in.
  await service.fault({ path: '/v1.2/auth/refresh-token', status: 503, body: {}, times: 2 });
  await page.reload();
  await expect.poll(async () => (await service.requests('/auth/refresh-token')).length).toBeGreaterThan(0);
  await page.waitForTimeout(1500);
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('after "Log out" nothing of the learner is left for the next one', async ({ page, service }) => {
  const say = (body: string) => service.control('push', { learner: '0900000004', data: { title: 'Mai', body } });
  // Collects what the push socket receives, so that the end can tell a message that never arrived
  // from one that was merely not shown.
  let pushes = '';
  // Set before the app opens, as a socket that is already open is not reported again.
  page.on('websocket', (socket) => {
    if (socket.url().endsWith('/push')) socket.on('framereceived', ({ payload }) => void (pushes += payload));
  });
  await openAs(page, '0900000004');
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(page.getByText('Minh')).toBeVisible();
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  // Sent while the question about logging out is open, so that a notice is on the screen at the
  // very moment of leaving.
  await say('See you at the lake');
  await expect(page.getByText('See you at the lake')).toBeVisible();
  await page.getByTestId('actionSheetOption2').click();
  await expect(page.getByText('Already a member? Log in')).toBeVisible();
  // Half a second is short on purpose: the notice has to go with the session, not run out by
  // itself.
  await expect(page.getByText('See you at the lake')).toHaveCount(0, { timeout: 500 });
  // Nobody is signed in now. This message must not even reach the browser, which the last check
  // reads from the socket.
  await say('Where are you?');

  const stored = await page.evaluate(() => JSON.stringify(localStorage));
  expect(stored).not.toMatch(/Minh|0900000004|access_token|refresh_token/);

  await page.getByText('Already a member? Log in').click();
  await expect(page.getByTestId('login.phoneNumberInput')).toHaveValue('');
  await fillLogin(page, '0900000001');
  await page.getByTestId('login.loginButton').click();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(page.getByText('Linh')).toBeVisible();
  await expect(page.getByText('Minh')).toHaveCount(0);
  // Proves that the collecting works. Without it the next check would also pass if no frame had
  // been seen at all.
  expect(pushes).toContain('See you at the lake');
  expect(pushes).not.toContain('Where are you?');
});

test('a session that ends in one window ends in all, and nobody acts there for the next learner', async ({
  page,
  context,
  service,
}) => {
  await openAs(page, '0900000004');
  const other = await context.newPage();
  await other.goto('/');
  await other.getByRole('tab', { name: 'Profile' }).click();
  await expect(other.getByText('Minh')).toBeVisible();

  await service.session('0900000004', 'expire');
  // A browser lets only the window in front work at full speed.
  await page.bringToFront();
  await page.reload();
  await expect.poll(async () => (await service.requests('/auth/refresh-token')).length).toBe(1);
  await expect(page.getByRole('tablist')).toBeVisible();
  // A renewal in one window is not an end: the other still shows its learner. The log-out below
  // has to reach it without a step taken there.
  await expect(other.getByText('Minh')).toBeVisible();

  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByTestId('actionSheetOption2').click();
  await expect(other.getByText('Already a member? Log in')).toBeVisible();

  // Both windows share one storage, so after its reload the other has to show Linh, not the Minh
  // it had before.
  await signIn(page, '0900000001');
  await other.bringToFront();
  await other.reload();
  await other.getByRole('tab', { name: 'Profile' }).click();
  await expect(other.getByText('Linh')).toBeVisible();
});

test('without a network the learner is told, and goes on when it is back', async ({ page, context }) => {
  await page.goto('/');
  await page.getByText('Already a member? Log in').click();
  // The form is filled in once for three presses, so it has to survive both failures.
  await fillLogin(page, '0900000004', PASSWORD);
  await context.setOffline(true);
  await page.getByTestId('login.loginButton').click();
  await expect(page.getByRole('dialog')).toContainText('Connection is unstable, please try again later.');
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByRole('dialog')).toBeHidden();

  await context.setOffline(false);
  // Sent again unasked, this one would sign in.
  await page.route('**/auth/login', (route) => route.abort('connectionreset'), { times: 1 });
  await page.getByTestId('login.loginButton').click();
  await expect(page.getByRole('dialog')).toContainText('Connection is unstable, please try again later.');
  await page.getByRole('button', { name: 'OK', exact: true }).click();

  // The route was used up by the press before, so this one reaches the service and signs in.
  await page.getByTestId('login.loginButton').click();
  await expect(page.getByRole('tablist')).toBeVisible();
});
