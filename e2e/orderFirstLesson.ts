import type { Page } from '@playwright/test';

import { elsewhere } from './elsewhere.ts';

export const BUYER = 'new@tavo.example';

/** `BUYER`, who comes from abroad, has told about herself and ordered a first lesson. */
export async function orderFirstLesson(page: Page): Promise<void> {
  await page.request.post('/v1.2/auth/signup-global', { data: { email_phone: BUYER, password: 'long-enough' } });
  const [goal] = await elsewhere<{ id: number }[]>(page, BUYER, 'GET', '/users/preference-hashtags?temp_level=1');
  const profile = { name: 'Ann', temp_level: 1, nationality: 'TH', preference_hashtags: [goal?.id] };
  await elsewhere(page, BUYER, 'PATCH', '/users/update-profile', profile);
  const times = await elsewhere<number[]>(page, BUYER, 'GET', '/topic-registrations/booking-times?moderator_id=501');
  const lesson = { hash_tag_id: 2, topic_id: 22, moderator_id: 501, start_time: times[2] };
  const order = { nonce: '1', package_id: 31, payment_method: 10, topic_registration_info: lesson };
  await elsewhere(page, BUYER, 'POST', '/payment/purchase-plan', order);
}
