/** `npm run journeys lesson`: the journeys of the files with this word in their names, in the app as it stands now. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { findChromium } from './lib/chromium.mjs';
import { buildAndroid, buildPhoneUi, buildWeb, prepare } from './lib/prepare.mjs';
import { projectNode, root, run } from './lib/run.mjs';

/** Options with a number. Where no `--` stands before them npm takes them for its own, and leaves the number as a word. */
const NUMBERED = ['max-failures', 'repeat-each', 'retries', 'timeout', 'workers'];
const isNumber = (word) => /^\d+$/.test(word);

const asked = process.argv.slice(2);
const firstOption = asked.findIndex((word) => word.startsWith('-'));
const words = firstOption < 0 ? asked : asked.slice(0, firstOption);
const numbers = words.filter(isNumber);
/** What npm has made of an option: "true", if the number was left as a word. */
const takenAs = (name) => process.env[`npm_config_${name.replace('-', '_')}`];
const taken = NUMBERED.filter(takenAs);
if (numbers.length > 1 || numbers.length !== taken.filter((name) => takenAs(name) === 'true').length) {
  console.error('npm mixes options up. Write them behind `--`: npm run journeys -- lesson --retries 0 --workers 2');
  process.exit(1);
}

/** Playwright looks for a word in the whole path: it may be in the name of the folder that holds the project. */
const given = [
  ...words.filter((word) => !isNumber(word)).map((word) => (/^\w+$/.test(word) ? `/e2e/[^/]*${word}` : word)),
  ...taken.map((name) => `--${name}=${takenAs(name) === 'true' ? numbers[0] : takenAs(name)}`),
  ...asked.slice(words.length),
];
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
