import { test as base } from '@playwright/test';

import { Service } from './service.ts';

export { expect } from '@playwright/test';

/** Every test has a local service of its own, at the page's base address. */
export const test = base.extend<{ service: Service }>({
  // Playwright reads the names of the fixtures that a fixture needs from its first argument.
  // eslint-disable-next-line no-empty-pattern
  service: async ({}, use) => {
    const service = await Service.start();
    await use(service);
    await service.close();
  },
  baseURL: async ({ service }, use) => use(service.url),
});
