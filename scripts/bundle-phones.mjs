/** Bundles the Android and the iOS app, vendors' packages included, and closes the count that the tests began. */
import { Checks } from './lib/checks.mjs';
import { projectNode } from './lib/run.mjs';

const checks = Checks.continued();
for (const platform of ['android', 'ios']) {
  await checks.run(`Bundling the ${platform} app`, projectNode, [
    'node_modules/expo/bin/cli',
    'export',
    '--platform',
    platform,
    '--output-dir',
    `dist/${platform}`,
  ]);
}
checks.finish();
