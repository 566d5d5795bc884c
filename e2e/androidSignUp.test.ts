import { expect, test } from './phone/test.ts';

test.use({ hasVendors: false });

test('without Firebase the Android app gets the code of a new learner from the local service', async ({ phone }) => {
  phone.open();
  await expect.poll(() => phone.press('Register by phone number')).toBe(true);
  await expect.poll(phone.texts).toContain('Continue');
  phone.type('2015550123', 'tavo-practice');
  await expect.poll(() => phone.press('Continue')).toBe(true);
  await expect.poll(phone.texts).toContain('Enter the confirmation code');
  phone.type('123456');
  await expect.poll(() => phone.press('Continue')).toBe(true);
  await expect.poll(phone.texts).toContain('Your name');
});
