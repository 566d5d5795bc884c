/** `npm test`: types, lint, logic and journeys in a real browser, with everything that they need. */
import { rmSync } from 'node:fs';
import { join } from 'node:path';

import { Checks } from './lib/checks.mjs';
import { findChromium } from './lib/chromium.mjs';
import { buildAndroid, buildPhoneUi, buildWeb, prepare } from './lib/prepare.mjs';
import { projectNode, root } from './lib/run.mjs';

const tool = (path) => join(root, 'node_modules', path);

/** The journeys that have passed at the second try, from a suite of Playwright's report and those in it. */
const shakyIn = ({ file, specs = [], suites = [] }) => [
  ...specs
    .filter(({ tests }) => tests.some(({ status }) => status === 'flaky'))
    .map(({ title }) => `${file}, "${title}"`),
  ...suites.flatMap(shakyIn),
];

rmSync(join(root, 'test-results'), { recursive: true, force: true });
await prepare();

const checks = new Checks();
const checking = Promise.all([
  checks.run('Checking types', tool('.bin/tsc'), ['--noEmit']),
  checks.run('Checking style and the direction of imports', projectNode, [tool('oxlint/bin/oxlint')]),
  checks.run('Checking the format (npm run format mends it)', projectNode, [tool('oxfmt/bin/oxfmt'), '--check']),
  checks.run('Looking for files and packages that nothing uses', projectNode, [tool('knip/bin/knip.js')]),
  checks.runTests(
    'Testing the logic',
    projectNode,
    [
      tool('vitest/vitest.mjs'),
      'run',
      '--reporter=default',
      '--reporter=json',
      '--outputFile.json=test-results/logic.json',
    ],
    'test-results/logic.json',
    ({ numPassedTests, numFailedTests }) => [numPassedTests, numFailedTests],
  ),
]);

// One build after the other: each takes over what the earlier ones have read. What it stumbles over, the checks explain.
const building = buildWeb().then(buildPhoneUi).then(buildAndroid);
const [chromium] = await Promise.all([findChromium(), building]).finally(() => checking);

await checks.runTests(
  'Walking through the app in Chromium',
  projectNode,
  [tool('@playwright/test/cli.js'), 'test', '-c', 'e2e/playwright.config.ts'],
  'test-results/journeys.json',
  ({ stats, suites }) => [stats.expected + stats.flaky, stats.unexpected, suites.flatMap(shakyIn)],
  { env: { CHROMIUM: chromium } },
);

checks.finish();
