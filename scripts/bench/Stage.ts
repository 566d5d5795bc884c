import { type Browser, chromium } from '@playwright/test';

import { Service } from '../../e2e/service.ts';

/** What one measurement needs. It ends with the measurement, also when that has failed: the next one is to be alone. */
export class Stage {
  /** The journeys take the short form: it tells only whether everything can still be measured. */
  readonly extent: 'full' | 'short';
  private readonly open: { close: () => Promise<void> }[] = [];

  constructor(extent: Stage['extent']) {
    this.extent = extent;
  }

  /** A browser that has a microphone and a camera. */
  async launch(...args: string[]): Promise<Browser> {
    const browser = await chromium.launch({
      executablePath: process.env.CHROMIUM,
      args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream', ...args],
    });
    this.open.push(browser);
    return browser;
  }

  /** `build` names the app's folder in `dist`. */
  async serve(build?: string): Promise<Service> {
    const service = await Service.start(build);
    this.open.push(service);
    return service;
  }

  async close(): Promise<void> {
    for (const one of this.open.toReversed()) await one.close();
  }
}
