import { chromium } from '@playwright/test';

import { firstScreen } from './firstScreen.ts';
import { flood } from './flood.ts';
import { hashtag } from './hashtag.ts';
import { lesson } from './lesson.ts';
import { longList } from './longList.ts';

const benches = { firstScreen, longList, hashtag, lesson, flood };

const browser = await chromium.launch({
  executablePath: process.env.CHROMIUM,
  args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
});
const wanted = process.argv.slice(2);
for (const [name, bench] of Object.entries(benches)) {
  if (wanted.length > 0 && !wanted.includes(name)) continue;
  for (const line of await bench(browser)) console.log(line);
}
await browser.close();
