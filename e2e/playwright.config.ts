import { defineConfig } from '@playwright/test';

/** Most learners live there. `TZ=America/New_York npm run journeys` takes another zone, for the pages as well. */
process.env.TZ ??= 'Asia/Ho_Chi_Minh';

/** `npm test` sets CHROMIUM after looking for one. */
export default defineConfig({
  testDir: '.',
  outputDir: '../test-results',
  fullyParallel: true,
  workers: '100%',
  retries: process.env.CI ? 1 : 0,
  // A busy machine may take many times as long as an idle one. What must be fast says so itself.
  timeout: 120_000,
  expect: { timeout: 20_000 },
  reporter: [['list'], ['json', { outputFile: '../test-results/journeys.json' }]],
  use: {
    viewport: { width: 390, height: 844 },
    locale: 'en-US',
    // A press on what still moves can come down beside it. Journeys about movement ask for it.
    reducedMotion: 'reduce',
    // Long before the test ends, it then says what was in the way.
    actionTimeout: 20_000,
    screenshot: 'only-on-failure',
    launchOptions: {
      // For who watches: so long after each step.
      slowMo: Number(process.env.SLOW_MS ?? 0),
      executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
      args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
    },
  },
});
