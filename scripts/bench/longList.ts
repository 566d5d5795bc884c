import type { Browser } from '@playwright/test';

import { Service } from '../../e2e/service.ts';
import { scrolled } from './scrolled.ts';

/** Rows with pictures, as plain as they can be. */
export async function longList(browser: Browser): Promise<string[]> {
  const service = await Service.start();
  const figures = await scrolled(browser, service, {
    title: 'List of 2,000 rows',
    testId: 'longList',
    async open(page) {
      await page.goto('/workbench');
      await page.getByRole('button', { name: '2,000 rows' }).click();
      await page.getByText('Teacher 0').waitFor();
    },
  });
  await service.close();
  return [figures];
}
