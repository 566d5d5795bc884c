import { type Browser, test as base } from '@playwright/test';

import { beginMoment, shareMoment } from './moment.ts';
import { Service } from './service.ts';

export { expect } from '@playwright/test';

/** By whose components they have: a browser's, or in the same browser those that phones have. */
export const BUILDS = { browser: 'web', phone: 'phone-ui' } as const;

interface OfTest {
  /** The build of the app that the test walks through. */
  build: (typeof BUILDS)[keyof typeof BUILDS];
  /**
   * Where the learner may be seen. Elsewhere the camera is refused: a lesson doesn't ask for it, and a group room tells of
   * it.
   */
  isOnCamera: boolean;
  service: Service;
}

/** Every test finds the local service as after its start, at the page's base address, and always at the same moment. */
export const test = base.extend<OfTest, { running: Map<string, Service>; browser: Browser }>({
  browser: [
    async ({ browser }, use) => {
      const newContext = browser.newContext.bind(browser);
      browser.newContext = async (options) => {
        const context = await newContext(options);
        await shareMoment(context);
        return context;
      };
      await use(browser);
    },
    { scope: 'worker' },
  ],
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
    beginMoment();
    await service.control('reset');
    // In group rooms the others do only what the test has them do.
    await service.control('grouptalk', { lively: false });
    await use(service);
    // For the trace of the next test.
    beginMoment();
  },
  baseURL: async ({ service }, use) => use(service.url),
  permissions: async ({ isOnCamera }, use) => use(isOnCamera ? undefined : ['microphone']),
});
