import type { Page } from '@playwright/test';

import { openAs } from './openAs.ts';

const TOLD = {
  name: 'Lan',
  nationality: 'VN',
  audience_type: 14000,
  temp_level: 1,
  preference_hashtags: [{ id: 1, code: 'work' }],
};

/** Opens the app as somebody who has just signed up and answered all questions, and leaves the greeting behind. */
export async function openNewcomer(page: Page, from: 'home' | 'abroad'): Promise<string> {
  const post = async (path: string, data: object) => (await page.request.post(path, { data })).json();
  const password = 'first-lesson';
  const learner = from === 'home' ? '0912345678' : 'new@tavo.example';
  if (from === 'home') {
    const { data } = await post('/v1.2/auth/signup', { email_phone: learner.slice(1), phone_code: '+84', password });
    await post('/v1.2/auth/verify-signup', { request_id: data.request_id, code: '123456' });
  } else {
    await post('/v1.2/auth/signup-global', { email_phone: learner, password });
  }
  await post('/sandbox/learner', { learner, ...TOLD });
  const start = page.getByRole('button', { name: "Let's set up your Trial Session!" });
  await openAs(page, learner, start);
  await start.click();
  return learner;
}
