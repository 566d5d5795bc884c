import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';

test('a learner finds a topic, talks about it with a teacher, and is offered its quiz and the test', async ({
  page,
  service,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await openAs(page, MINH);
  const quiz = page.getByRole('button', { name: /^Start Quiz: / });
  await expect(quiz).not.toHaveCount(0);
  const quizzes = await quiz.count();

  await button('Search').click();
  await page.getByPlaceholder('Search topic').fill('interview');
  await button('A good job interview').click();
  await button('Choose a teacher').click();
  await page.getByRole('tooltip').waitFor();
  await page.keyboard.press('Escape');
  await button('Start Now').first().click();
  await expect(button('Leave room')).toBeVisible();
  await service.control('teacher', { do: 'join', learner: MINH });
  await expect(page.getByRole('timer')).toHaveText(/^24:/);
  // No popup tells of the quiz here: the tab does.
  await service.fault({ path: '/rooms/room-completion-info/', status: 200, body: { error_code: 0 }, times: 1 });
  await service.control('teacher', { do: 'close', learner: MINH, minutes: 25 });
  await expect(page.getByText('The class has ended.')).toBeVisible();
  await button('Close').click();

  await expect(page.getByRole('tab', { selected: true, name: 'Topics' })).toBeVisible();
  await expect(quiz).toHaveCount(quizzes + 1);
  await button('Your Level').click();
  await button('Test Now').click();
  await expect(page.getByRole('main', { name: 'Select Teacher' })).toBeVisible();
});
