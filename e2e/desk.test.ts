import { expect, test } from './test.ts';

const MINH = '0900000004';

test('at the desk a teacher chooses another topic, sees stickers and gives a new level', async ({ page, service }) => {
  const asMinh = async <T>(path: string, body?: object) =>
    (await (await page.request.post('/sandbox/as', { data: { learner: MINH, path, body } })).json()) as T;
  await page.goto('/teacher');
  await service.control('teacher', { do: 'offer', learner: MINH, topic_id: 1 });
  const { data: call } = await asMinh<{ data: { id: string } }>('/v1.2/rooms/current-calling');
  await asMinh('/v1.2/rooms/accept', { room_id: call.id });
  await page.getByRole('button', { name: 'Accept Minh' }).click();

  await page.getByRole('combobox', { name: 'Topic' }).selectOption('Ordering in a cafe');
  await expect(page.getByRole('button', { name: 'What would you like to drink?' })).toBeVisible();
  const current = () => asMinh<{ room: { topic_id: number } }>('/v1.2/rooms/current');
  expect((await current()).room.topic_id).toBe(21);

  await asMinh('/v1.1/chat/emotions', { room_id: call.id, emotion_id: 103 });
  await expect(page.getByAltText('Sticker')).toBeVisible();

  await page.getByRole('button', { name: 'Review' }).click();
  await page.getByRole('combobox', { name: 'Review' }).selectOption('New level: Advanced');
  await page.getByRole('button', { name: 'Send review' }).click();
  await expect.poll(async () => (await asMinh<{ level: number }>('/v1.2/users/me')).level).toBe(3401);
});
