import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

import { run, step } from './run.mjs';

/** Draws no window around the page, which takes a third of the work off the journeys. */
const SHELL = 'chromium-headless-shell';
const OTHERS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function onPath(...names) {
  for (const name of names) {
    for (const folder of (process.env.PATH ?? '').split(delimiter)) {
      const file = join(folder, name);
      try {
        accessSync(file, constants.X_OK);
        return file;
      } catch {
        // The next place may have it.
      }
    }
  }
  return undefined;
}

const isRoot = process.getuid?.() === 0;

/** Debian's package of this name. */
async function install(name, mayFail) {
  const [command, ...first] = isRoot ? ['apt-get'] : ['sudo', '-n', 'apt-get'];
  try {
    for (const args of [['update'], ['install', '-y', '--no-install-recommends', name]])
      await run(command, [...first, ...args, '-qq'], { isQuiet: true, mayFail });
  } catch {
    // Other systems have no such packages.
  }
  return onPath(name);
}

/**
 * The browser that the journeys run in: `CHROMIUM`, or one on PATH, or Debian's, installed now. Root, as in CI, gets the
 * fast one also where there is another.
 */
export async function findChromium() {
  const known = process.env.CHROMIUM || onPath(SHELL) || (!isRoot && onPath(...OTHERS));
  if (known) return known;
  const found = await step(
    'Installing Chromium',
    async () => (await install(SHELL, true)) ?? onPath(...OTHERS) ?? (await install(OTHERS[0], false)),
  );
  if (found) return found;
  throw new Error('No Chromium was found. Install one, or name it: CHROMIUM=/path/to/chromium npm test');
}
