/*
 * Browser tests of a quiz from its start to its score: begun from a card, after a lesson or as
 * homework, and ended by the last answer, by giving up or by the clock. `service.control` sets the
 * time and the number of questions, while `service.fault` spoils a chosen answer; both must be in
 * place before the press that begins or ends the quiz. Two tests raise the learner's level in the
 * middle of a quiz, to check that the popup about it stays back until the score has been left.
 */
import type { Page } from '@playwright/test';

import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';

/**
 * Exact matching heeds the case, so 'Ok' of the level popup and 'OK' of the error dialog are
 * different buttons here.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/** On each of several cards. */
const startQuiz = (page: Page) => page.getByRole('button', { name: /^Start Quiz: / });
const home = (page: Page) => button(page, 'Trở lại trang chủ');

test('a quiz from its card can be left and begun anew, and ends with its time', async ({ page, service }) => {
  await openAs(page, MINH);
  const card = startQuiz(page).first();
  // Two quick presses must begin one quiz. The count of `/quiz` requests further down checks it,
  // and has to come before the second quiz is begun.
  await card.dblclick();
  await expect(button(page, 'Kiểm tra')).toBeVisible();

  await button(page, 'Go back').click();
  await expect(page.getByRole('dialog', { name: "Don't give up, champ!" })).toBeVisible();
  await button(page, 'Fight on').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await service.requests('/quiz')).toHaveLength(1);
  await page.reload();
  await expect(page.getByRole('tab', { selected: true, name: 'Topics' })).toBeVisible();

  // Three seconds leave time to open the dialog about giving up, which is then still open when the
  // time runs out.
  await service.control('quizzes', { seconds: 3 });
  await card.click();
  await button(page, 'Go back').click();
  await expect(button(page, 'Fight on')).toBeVisible();
  // The level rises while the quiz runs. Its popup must cover neither the end of the time nor the
  // score, and shows after the learner has gone home.
  await service.control('teacher', { do: 'level', learner: MINH });
  // The end of the time takes the place of the question.
  await expect(page.getByRole('dialog', { name: 'Đã hết thời gian làm bài' })).toBeVisible();
  await expect(button(page, 'Fight on')).toHaveCount(0);
  await button(page, 'Xem kết quả').click();
  await expect(page.getByRole('heading', { name: '0/5 câu' })).toBeVisible();
  // The second half of this double press must not close the popup that follows: it has to be there
  // still, waiting for its 'Ok'.
  await home(page).dblclick();
  await expect(page.getByRole('dialog')).toContainText('You have leveled up');
  await button(page, 'Ok').click();
  await expect(page.getByRole('tab', { selected: true, name: 'Topics' })).toBeVisible();
});

test('after a lesson its quiz is done question by question, and the next popup waits for the score', async ({
  page,
  service,
}) => {
  await openAs(page, MINH);
  await page.goto('/workbench');
  await button(page, 'Ask for a lesson').click();
  await expect(button(page, 'Turn off microphone')).toBeEnabled();
  await service.control('teacher', { do: 'close', minutes: 25 });
  // The rating, or the reason why the lesson is over.
  await page
    .getByRole('button', { name: /^(Close|Leave)$/ })
    .last()
    .click();
  await button(page, 'Ok').click();
  await button(page, 'Review now').click();
  await expect(button(page, 'Kiểm tra')).toBeVisible();
  await service.control('teacher', { do: 'level', learner: MINH });

  // Here the verdict takes half of the question's room.
  await page.setViewportSize({ width: 320, height: 568 });
  // The first option is chosen whichever it is, and the verdicts are counted along. With two
  // 'Correct' among the five, the heading must read '2/5 câu'.
  let right = 0;
  for (let count = 1; count <= 5; count++) {
    // The page counts the questions done, not the current one: '0 / 5' in the first round and '4 /
    // 5' in the last.
    await expect(page.getByText(`${count - 1} / 5`)).toBeVisible();
    await page.getByRole('radio').first().click();
    await button(page, 'Kiểm tra').click();
    const verdict = page.getByText(/^(Correct|Wrong)$/);
    await expect(verdict).toBeVisible();
    // The right answer must not end up beneath the verdict; 0.99 leaves a little room for
    // rounding.
    await expect(page.getByRole('radio', { name: /, Correct$/ })).toBeInViewport({ ratio: 0.99 });
    if ((await verdict.textContent()) === 'Correct') right++;
    // The second half of a double press must not skip the score.
    await button(page, 'Next question')[count === 5 ? 'dblclick' : 'click']();
  }
  await expect(page.getByRole('heading', { name: `${right}/5 câu` })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await home(page).click();
  await expect(page.getByRole('dialog')).toContainText('You have leveled up');
});

test('a score that can’t be had is no score of 0, and can be asked for again', async ({ page, service }) => {
  await openAs(page, MINH);
  // Hit by giving up, which asks for the result. The page must then offer Retry and no heading
  // with 'câu', since '0/5' would look like a real score. The second request goes through and
  // gives the true '0/5'.
  await service.fault({ path: '/quiz/*/result', body: { error_code: 1, message: 'Not now.' } });
  await startQuiz(page).first().click();
  await expect(button(page, 'Kiểm tra')).toBeVisible();
  await button(page, 'Go back').click();
  await button(page, 'Give up').click();
  await expect(button(page, 'Retry')).toBeVisible();
  await expect(page.getByRole('heading', { name: /câu/ })).toHaveCount(0);
  await button(page, 'Retry').click();
  await expect(page.getByRole('heading', { name: '0/5 câu' })).toBeVisible();
  await button(page, 'Go back').click();
  await expect(startQuiz(page)).not.toHaveCount(0);
});

test('whoever leaves after the last verdict has done the quiz, and one without questions closes itself', async ({
  page,
  service,
}) => {
  await openAs(page, MINH);
  await page.goto('/workbench/ListHashtagScreen?{"id":3}');
  await service.control('quizzes', { questions: 1 });
  await button(page, 'Homework').click();
  await button(page, 'Review now').click();
  await page.getByRole('radio').first().click();
  await button(page, 'Kiểm tra').click();
  await expect(page.getByText(/^(Correct|Wrong)$/)).toBeVisible();
  // The only question has its verdict, so this leads straight to the list without asking about
  // giving up, and 'Homework' is gone because the quiz counts as done.
  await button(page, 'Go back').click();
  await expect(page.getByRole('link', { name: 'At the airport' })).toBeVisible();
  await expect(button(page, 'Homework')).toHaveCount(0);

  await service.control('quizzes', { questions: 0 });
  await page.goto('/');
  await startQuiz(page).first().click();
  await expect(page.getByText('Quiz not found.')).toBeVisible();
  await expect(page.getByRole('tab', { selected: true, name: 'Topics' })).toBeVisible();
});

test('a quiz that can’t be opened says so and closes itself, and one of a session that is over says nothing', async ({
  page,
  service,
}) => {
  await openAs(page, MINH);
  // The code is that of a success, yet the body holds no quiz. The app has to take that for a
  // failure too.
  await service.fault({ path: '/quiz', body: { error_code: 0 } });
  await startQuiz(page).first().click();
  await expect(page.getByRole('dialog', { name: 'Oops' })).toContainText('Something went wrong');
  await button(page, 'OK').click();
  await expect(page.getByRole('tab', { selected: true, name: 'Topics' })).toBeVisible();

  // Once the session is revoked, the next request leads to the sign-in page, and an error dialog
  // must not appear on top of it.
  await service.control('session', { learner: MINH, do: 'revoke' });
  await startQuiz(page).first().click();
  await expect(page.getByText('Already a member?')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
