import { type Locator, test as base } from '@playwright/test';

import { Service } from './service.ts';

export { expect } from '@playwright/test';

/** By whose components they have: a browser's, or in the same browser those that phones have. */
export const BUILDS = { browser: 'web', phone: 'phone-ui' } as const;

interface OfTest {
  /** The build of the app that the test walks through. */
  build: (typeof BUILDS)[keyof typeof BUILDS];
  /** Where a lesson's question about the camera is part of the story; elsewhere it is answered with "Cancel". */
  isOnCamera: boolean;
  service: Service;
}

/** Every test finds the local service as after its start, at the page's base address. */
export const test = base.extend<OfTest, { running: Map<string, Service> }>({
  build: [BUILDS.browser, { option: true }],
  isOnCamera: [false, { option: true }],
  running: [
    // Playwright reads the names of the fixtures that a fixture needs from its first argument.
    // eslint-disable-next-line no-empty-pattern
    async ({}, use) => {
      const services = new Map<string, Service>();
      await use(services);
      for (const service of services.values()) await service.close();
    },
    { scope: 'worker' },
  ],
  service: async ({ running, build }, use) => {
    const service = running.get(build) ?? (await Service.start(build));
    running.set(build, service);
    await service.control('reset');
    await use(service);
  },
  baseURL: async ({ service }, use) => use(service.url),
  page: async ({ page, isOnCamera }, use) => {
    const question = page.getByRole('dialog', { name: 'Do you want to turn on your camera??' });
    const refuse = async (dialog: Locator) => {
      const cancel = dialog.getByRole('button', { name: 'Cancel' });
      // Another dialog may have come over it: then it is answered when that has gone.
      const isAnswered = await cancel.click({ timeout: 5000 }).then(
        () => true,
        () => false,
      );
      if (isAnswered) await dialog.waitFor({ state: 'hidden' });
    };
    if (!isOnCamera) await page.addLocatorHandler(question, refuse, { noWaitAfter: true });
    await use(page);
  },
});
