/** `npm run journeys lesson`: the journeys of the files with this word in their names, in the app as it stands now. */
import { findChromium } from './lib/chromium.mjs';
import { buildAndroid, buildPhoneUi, buildWeb, prepare } from './lib/prepare.mjs';
import { projectNode, run } from './lib/run.mjs';

await prepare();
const chromium = await findChromium();
await buildWeb();
await buildPhoneUi();
await buildAndroid();
/** Playwright looks for a word in the whole path: it may be in the name of the folder that holds the project. */
const given = process.argv.slice(2).map((word) => (/^\w+$/.test(word) ? `/e2e/[^/]*${word}` : word));
const args = ['node_modules/@playwright/test/cli.js', 'test', '-c', 'e2e/playwright.config.ts', ...given];
const { code } = await run(projectNode, args, { env: { CHROMIUM: chromium }, mayFail: true });
process.exitCode = code;
