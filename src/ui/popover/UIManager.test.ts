import { expect, test } from 'vitest';

import { type OpenPopover, UIManager } from './UIManager';

test('whoever comes before the popover has gone waits for it, and they go on in their order', async () => {
  const manager = new UIManager();
  const popover: OpenPopover = { hide: () => undefined };
  manager.$currentPopover = popover;
  const pages: string[] = [];
  const open = (page: string) => manager.waitForClean().then(() => pages.push(page));
  const opened = [open('first'), open('second'), open('third')];
  await Promise.resolve();
  expect(pages).toEqual([]);

  manager.$currentPopover = undefined;
  popover.withCompletedCallback?.();
  await Promise.all(opened);
  expect(pages).toEqual(['first', 'second', 'third']);
  expect(await manager.waitForClean()).toBe('OK');
});
