/** `npm run journeys lesson`: the journeys of the files with this word in their names, in the app as it stands now. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { findChromium } from './lib/chromium.mjs';
import { buildAndroid, buildPhoneUi, buildWeb, prepare } from './lib/prepare.mjs';
import { projectNode, root, run } from './lib/run.mjs';

/** Playwright looks for a word in the whole path: it may be in the name of the folder that holds the project. */
const given = process.argv.slice(2).map((word) => (/^\w+$/.test(word) ? `/e2e/[^/]*${word}` : word));
const playwright = (more, options) =>
  run(
    projectNode,
    ['node_modules/@playwright/test/cli.js', 'test', '-c', 'e2e/playwright.config.ts', ...given, ...more],
    { mayFail: true, ...options },
  );

await prepare();
const chromium = await findChromium();

const { output } = await playwright(['--list'], { isQuiet: true });
const files = [...new Set(output.match(/[\w-]+\.test\.ts/g))];
const chosen = files.map((file) => readFileSync(join(root, 'e2e', file), 'utf8')).join('\n');
// What they import tells which builds they walk through: one of them needs no others.
if (files.length > 0) await buildWeb();
if (chosen.includes('BUILDS')) await buildPhoneUi();
if (chosen.includes('/phone/test.ts')) await buildAndroid();

const { code } = await playwright([], { env: { CHROMIUM: chromium } });
process.exitCode = code;
