import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

import { run, step } from './run.mjs';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function onPath() {
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of NAMES) {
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

/** The browser that the journeys run in: `CHROMIUM`, or one on PATH, or Debian's, installed now. */
export async function findChromium() {
  const found = process.env.CHROMIUM || onPath();
  if (found) return found;
  const asRoot = process.getuid?.() === 0 ? ['apt-get'] : ['sudo', '-n', 'apt-get'];
  const apt = (...args) => run(asRoot[0], [...asRoot.slice(1), ...args], { isQuiet: true });
  try {
    await step('Installing Chromium', async () => {
      await apt('update', '-qq');
      await apt('install', '-y', '-qq', '--no-install-recommends', 'chromium');
    });
  } catch {
    throw new Error('No Chromium was found. Install one, or name it: CHROMIUM=/path/to/chromium npm test');
  }
  return onPath();
}
