import { course } from './course.ts';
import { firstScreen } from './firstScreen.ts';
import { flood } from './flood.ts';
import { group } from './group.ts';
import { hashtag } from './hashtag.ts';
import { launch } from './launch.ts';
import { lesson } from './lesson.ts';
import { longList } from './longList.ts';
import { memory } from './memory.ts';
import { words } from './words.ts';

const benches = { firstScreen, longList, hashtag, course, words, lesson, flood, group, memory };

const browser = await launch();
const wanted = process.argv.slice(2);
for (const [name, bench] of Object.entries(benches)) {
  if (wanted.length > 0 && !wanted.includes(name)) continue;
  for (const line of await bench(browser)) console.log(line);
}
await browser.close();
