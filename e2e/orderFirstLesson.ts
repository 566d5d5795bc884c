/*
 * Prepares a paying learner through requests alone, with no screen involved. The steps depend on
 * their order: the account must exist before the profile is filled in, and the order comes last
 * because it carries a time the service has just offered.
 */
import type { Page } from '@playwright/test';

import { elsewhere } from './elsewhere.ts';

/** Somebody new from abroad, who has told about herself and ordered a first lesson. `learner` is an e-mail address. */
export async function orderFirstLesson(page: Page, learner: string): Promise<void> {
  await page.request.post('/v1.2/auth/signup-global', { data: { email_phone: learner, password: 'long-enough' } });
  const [goal] = await elsewhere<{ id: number }[]>(page, learner, 'GET', '/users/preference-hashtags?temp_level=1');
  const profile = { name: 'Ann', temp_level: 1, nationality: 'TH', preference_hashtags: [goal?.id] };
  await elsewhere(page, learner, 'PATCH', '/users/update-profile', profile);
  const times = await elsewhere<number[]>(page, learner, 'GET', '/topic-registrations/booking-times?moderator_id=501');
  // Takes the third time offered for moderator 501, the same one the lesson names; a shorter list
  // would leave `start_time` undefined.
  const lesson = { hash_tag_id: 2, topic_id: 22, moderator_id: 501, start_time: times[2] };
  const order = { nonce: '1', package_id: 31, payment_method: 10, topic_registration_info: lesson };
  await elsewhere(page, learner, 'POST', '/payment/purchase-plan', order);
}
