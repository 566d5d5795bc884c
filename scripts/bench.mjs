/**
 * `npm run bench`: what a learner waits for, each figure beside its floor in the same run, and what lessons leave in
 * memory. `node scripts/bench.mjs flood memory` measures only these two.
 */
import { join } from 'node:path';

import { findChromium } from './lib/chromium.mjs';
import { fingerprint, once } from './lib/fingerprint.mjs';
import { buildWeb, prepare } from './lib/prepare.mjs';
import { projectNode, root, run, step } from './lib/run.mjs';

await prepare();
const chromium = await findChromium();
await buildWeb();
await once('dist/empty.stamp', fingerprint(['scripts/bench/empty-app', 'package-lock.json']), () =>
  step('Building an empty app for comparison', () =>
    run(
      projectNode,
      [
        join(root, 'node_modules/expo/bin/cli'),
        'export',
        '--platform',
        'web',
        '--output-dir',
        join(root, 'dist/empty'),
      ],
      { isQuiet: true, folder: 'scripts/bench/empty-app' },
    ),
  ),
);
const { code } = await run(projectNode, ['scripts/bench/measure.ts', ...process.argv.slice(2)], {
  env: { CHROMIUM: chromium },
  mayFail: true,
});
process.exitCode = code;
