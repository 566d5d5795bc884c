import { flick } from './drag.ts';
import { openAs } from './openAs.ts';
import { BUILDS, expect, test } from './test.ts';

const MINH = '0900000004';

for (const [components, build] of Object.entries(BUILDS)) {
  test.describe(`with the components of a ${components}`, () => {
    test.use({ build, hasTouch: true });

    test('both kinds of teachers, by press and by swipe, page after page', async ({ page, service }) => {
      await openAs(page, MINH);
      await page.getByRole('tab', { name: 'Teachers', exact: true }).click();
      const native = page.getByRole('tab', { name: 'Native Teachers' });
      const filipino = page.getByRole('tab', { name: 'Filipino Teachers' });
      await expect(page.getByRole('heading', { name: 'James Whitfield' })).toBeInViewport();

      await filipino.click();
      await expect(page.getByRole('heading', { name: 'Maria Santos' })).toBeInViewport();
      await expect(async () => {
        await flick(page, [200, 650], [200, 150]);
        expect(await service.requests('/moderators/suggest')).toHaveLength(3);
      }).toPass();

      await flick(page, [60, 500], [340, 500]);
      await expect(native).toHaveAttribute('aria-selected', 'true');
      await expect(page.getByRole('heading', { name: 'James Whitfield' })).toBeInViewport();
    });
  });
}

test('a favourite stays one, and a refusal leaves everything as it was', async ({ page, service }) => {
  await openAs(page, MINH);
  await page.getByRole('tab', { name: 'Teachers', exact: true }).click();
  await page.getByRole('button', { name: 'Details' }).first().dblclick();
  const profile = page.getByRole('dialog', { name: 'Teacher information' });
  const button = (name: string) => profile.getByRole('button', { name, exact: true });

  const refusal = { status: 200, body: { error_code: 1, message: 'Not today' } };
  await service.fault({ path: '/v1.1/relation/favorite-moderator/favorite', ...refusal });
  await button('Favorite').click();
  await expect(page.getByText('Not today')).toBeVisible();
  await button('Favorite').click();
  await expect(button('Favorited')).toBeVisible();

  await button('Block').click();
  const question = page.getByRole('dialog').last();
  await question.getByRole('button', { name: 'Block', exact: true }).click();
  await expect(button('Unblock')).toBeVisible();
  await page.reload();
  await page.getByRole('tab', { name: 'Teachers', exact: true }).click();
  await expect(page.getByRole('heading', { name: "Liam O'Connor" })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'James Whitfield' })).toHaveCount(0);
});

test('a teacher just blocked can no longer be called from the open list', async ({ page }) => {
  await openAs(page, MINH);
  await page.goto('/workbench/SelectMod?{"topicId":41}');
  const james = page.getByRole('group', { name: 'James Whitfield' });
  await james.getByRole('button', { name: 'James Whitfield' }).click();
  const profile = page.getByRole('dialog', { name: 'Teacher information' });
  await profile.getByRole('button', { name: 'Block', exact: true }).click();
  await page.getByRole('dialog').last().getByRole('button', { name: 'Block', exact: true }).click();
  const unblock = profile.getByRole('button', { name: 'Unblock' });
  await expect(unblock).toBeVisible();
  await expect(james).toHaveCount(0);
  await unblock.click();
  await expect(james).toHaveCount(1);
});

test('one teacher introduces themselves at a time, and nobody behind another page', async ({ page }) => {
  await openAs(page, MINH);
  const open = (name: string) => page.getByRole('tab', { name, exact: true }).click();
  const player = page.locator('iframe');
  await open('Teachers');
  for (const name of ['James Whitfield', 'Hannah Clarke']) {
    await page.getByRole('button', { name: `Video: ${name}` }).click();
    await expect(player).toHaveCount(1);
  }
  await expect(page.getByRole('button', { name: 'Video: James Whitfield' })).toBeVisible();
  await open('Filipino Teachers');
  await expect(player).toHaveCount(0);
  await page.getByRole('button', { name: 'Video: Maria Santos' }).click();
  await expect(player).toHaveCount(1);
  await open('Topics');
  await expect(player).toHaveCount(0);
});

test('a face is seen whole: in a low window by columns, and in a narrow one beside the tip', async ({ page }) => {
  await page.setViewportSize({ width: 844, height: 390 });
  await openAs(page, MINH);
  await page.getByRole('tab', { name: 'Teachers', exact: true }).click();
  for (const name of ['James Whitfield', "Liam O'Connor"])
    await expect(page.getByRole('button', { name: `Video: ${name}` })).toBeInViewport({ ratio: 1 });

  await page.setViewportSize({ width: 320, height: 640 });
  await page.goto('/workbench/SelectMod?{"topicId":41}');
  const tip = page.getByRole('tooltip');
  await expect(tip).toBeVisible();
  const start = page.getByRole('button', { name: 'Start Now' }).first();
  expect((await tip.boundingBox())!.y).toBeGreaterThan((await start.boundingBox())!.y);
});
