/*
 * Flicks the list of ratings back to an early entry, opens and closes its page, then drags the
 * list down while the requests fail. The page size of five is set before the list loads, so older
 * entries come in small portions.
 */
import { drag, flick } from './drag.ts';
import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

test.use({ hasTouch: true });

test('ratings go back to the early ones, open their pages, and stay without a network', async ({ page, service }) => {
  await service.control('pages', { size: 5 });
  await openAs(page, '0900000004');
  await page.goto('/workbench/HistoryRating');
  const newest = page.getByRole('button', { name: 'Mod Maria Santos has rated you' }).first();
  const early = page.getByRole('button', { name: 'Beginner' }).first();
  await expect(newest).toBeInViewport();
  await expect(async () => {
    await flick(page, [200, 700], [200, 200]);
    await expect(early).toBeAttached({ timeout: 300 });
  }).toPass();
  // On a busy machine the list may have flown past it.
  await early.scrollIntoViewIfNeeded();

  await early.click();
  await expect(page.frameLocator('iframe').getByText('Pronunciation')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(early).toBeInViewport();

  const path = '/rating/user-level-histories';
  const before = (await service.requests(path)).length;
  // The requests are counted before this, so the loop can tell that a drag really sent one. The 99
  // drops cover repeated tries; afterwards the busy mark must go and the entries stay.
  await service.fault({ path, drop: true, times: 99 });
  await expect(async () => {
    await drag(page, [200, 200], [200, 700]);
    expect((await service.requests(path)).length).toBeGreaterThan(before);
  }).toPass();
  await expect(page.locator('[aria-busy=true]')).toHaveCount(0);
  await expect(newest).toBeInViewport();
});
