import type { Page } from '@playwright/test';

const TOLD = {
  name: 'Lan',
  nationality: 'VN',
  audience_type: 14000,
  temp_level: 1,
  preference_hashtags: [{ id: 1, code: 'work' }],
};

/** Somebody has just signed up and answered all questions. Gives the number or the address. */
export async function makeNewcomer(page: Page, from: 'home' | 'abroad'): Promise<string> {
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
  return learner;
}
