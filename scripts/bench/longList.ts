/*
 * Lets `scrolled` measure the workbench's list of 2,000 rows on its default screen; `open` leads
 * every new page there with one press.
 */
import { scrolled } from './scrolled.ts';
import type { Stage } from './Stage.ts';

/** Rows with pictures, as plain as they can be. */
export async function longList(stage: Stage): Promise<string[]> {
  const figures = await scrolled(stage, await stage.launch(), await stage.serve(), {
    title: 'List of 2,000 rows',
    testId: 'longList',
    async open(page) {
      await page.goto('/workbench');
      await page.getByRole('button', { name: '2,000 rows' }).click();
    },
  });
  return [figures];
}
