import type { Page } from '@playwright/test';

import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';

const HOUR_MS = 3_600_000;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

for (const [how, hours] of [
  ['six hours fast', 6],
  ['forty minutes slow', -2 / 3],
] as const) {
  test(`what the service times is right on a device that is ${how}`, async ({ page, service }) => {
    await page.clock.install({ time: Date.now() + hours * HOUR_MS });
    await openAs(page, MINH);
    await page.getByRole('tab', { name: 'Profile' }).click();
    await expect(page.getByRole('timer')).toHaveText(/^05:1\d:/);

    await service.control('teacher', { do: 'offer', learner: MINH });
    await button(page, 'Accept').click();
    await expect(page.getByRole('timer')).toHaveText(/^2[34]:/);
  });
}

test.describe('in New York', () => {
  test.use({ timezoneId: 'America/New_York' });

  test('the hour that comes twice when the clocks go back can be told apart', async ({ page }) => {
    const data = ['04:30', '05:00', '06:00', '07:00'].map((time) => Date.parse(`2027-11-07T${time}Z`));
    await page.route(/booking-times\?.*moderator_id=/, (route) => route.fulfill({ json: { error_code: 0, data } }));
    await openAs(page, MINH);
    await page.goto('/workbench/SelectMod?{"topicId":41}');
    await button(page, 'Book now').first().click();
    await expect(page.getByRole('radio')).toHaveText([
      '00:30 - 00:55',
      '01:00 - 01:25 EDT',
      '01:00 - 01:25 EST',
      '02:00 - 02:25',
    ]);
  });
});
