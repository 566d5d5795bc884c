import type { Page } from '@playwright/test';

import { elsewhere } from './elsewhere.ts';
import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const LINH = '0900000001';
const MINH = '0900000004';

const tab = (name: string) => (page: Page) => page.getByRole('tab', { name }).click();

async function bookLesson(page: Page, learner: string) {
  const times = '/topic-registrations/booking-times?moderator_id=501';
  const [start_time] = await elsewhere<number[]>(page, learner, 'GET', times);
  const booking = { topic_id: 32, roadmap_id: 2, moderator_id: 501, start_time };
  await elsewhere(page, learner, 'POST', '/topic-registrations/register', booking);
}

interface Visit {
  learner: string;
  prepare?: typeof bookLesson;
  /** From the learner's first page on. */
  open?: (page: Page) => Promise<unknown>;
  /** The answer that comes last, and what it puts above the rest of the page. */
  late: string;
  /** In ms. */
  by?: number;
  brings: string;
}

const VISITS: Record<string, Visit> = {
  // Its blocks gather for a while: what comes by then moves nothing, be it waited for or not.
  Topics: { learner: MINH, prepare: bookLesson, late: '/topic-registrations', by: 1000, brings: 'You have booked' },
  Courses: { learner: LINH, prepare: bookLesson, late: '/topic-registrations', brings: 'You have booked' },
  Teachers: { learner: MINH, open: tab('Teachers'), late: '/moderators/suggest', brings: 'Maria Santos' },
  Pricing: { learner: 'bella@tavo.example', late: '/payment/subscription-packages', brings: 'Choose teacher' },
  Profile: { learner: MINH, open: tab('Profile'), late: '/payment/purchased-packages', brings: 'Waiting for payment' },
  'the ways to pay': {
    learner: MINH,
    open: async (page) => {
      await tab('Profile')(page);
      await page.getByRole('button', { name: 'Purchase a course' }).click();
      await page.getByRole('button', { name: 'Continue' }).click();
    },
    late: '/payment/payment-methods',
    brings: 'Cash at a shop',
  },
  'the invitation of friends': {
    learner: MINH,
    open: (page) => page.goto('/workbench/Referal'),
    late: '/configurations',
    brings: 'Your friend buys a 1-month course',
  },
};

for (const [name, { learner, prepare, open, late, by = 300, brings }] of Object.entries(VISITS)) {
  test(`nothing that could be pressed moves while ${name} loads`, async ({ page, service }) => {
    await page.addInitScript(() => {
      const count = Object.assign(window, { moved: 0 });
      new PerformanceObserver((list) => {
        for (const move of list.getEntries()) count.moved += (move as PerformanceEntry & { value: number }).value;
      }).observe({ type: 'layout-shift', buffered: true });
    });
    await prepare?.(page, learner);
    await service.fault({ path: late, delayMs: by, times: 100 });
    // On a busy machine an answer can come later than a page waits for it.
    await expect(async () => {
      await openAs(page, learner);
      await open?.(page);
      await expect(page.getByText(brings).filter({ visible: true }).first()).toBeVisible();
      await page.waitForTimeout(500);
      // As browsers count it: a tenth is bad, and even a card at the lower edge gives this much.
      expect(await page.evaluate(() => (window as unknown as { moved: number }).moved)).toBeLessThan(0.02);
    }).toPass();
  });
}

test('a page doesn’t wait for ever for a list that doesn’t come', async ({ page, service }) => {
  await service.fault({ path: '/banners', delayMs: 90_000, times: 100 });
  await openAs(page, MINH);
  await expect(page.getByRole('heading', { name: 'Latest topics' })).toBeVisible();
});
