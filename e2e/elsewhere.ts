import { expect, type Page } from '@playwright/test';

/** What a learner does on another device meanwhile, with the service's answer. */
export async function elsewhere<Answer>(
  page: Page,
  learner: string,
  method: string,
  path: string,
  body?: object,
): Promise<Answer> {
  const reply = await page.request.post('/sandbox/as', { data: { learner, method, path: `/v1.2${path}`, body } });
  expect(reply.ok()).toBe(true);
  return (await reply.json()) as Answer;
}
