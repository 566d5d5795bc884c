import { globSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';

import { expect, test } from 'vitest';

import { MQTTTopic } from '../src/realtime/mqtt/MQTTTopic';

const HOME = 'src/realtime/mqtt';
/** Whoever raises an event, or only names its type, doesn't hear it. */
const HEARD = /(?<!typeof |manualPushEvent\()MQTTTopic\.(\w+)/g;

const sorted = (names: Iterable<string>): string[] => [...new Set(names)].sort();

test('the table of events names the files that hear each of them', () => {
  const table = readFileSync(`${HOME}/MQTTTopic.ts`, 'utf8');
  const files = globSync('src/**/*.{ts,tsx}', { exclude: [`${HOME}/**`, 'src/**/*.test.ts'] });
  const heard = files.flatMap((file) =>
    [...readFileSync(file, 'utf8').matchAll(HEARD)].map(([, event]) => ({
      event,
      name: basename(file).split('.')[0]!,
    })),
  );
  for (const event of Object.keys(MQTTTopic)) {
    const before = table.split(`\n  ${event}: `)[0]!;
    const told = before.endsWith('*/') ? before.slice(before.lastIndexOf('/**')) : '';
    const hearers = heard.filter((one) => one.event === event).map(({ name }) => name);
    expect.soft(sorted(told.match(/(?<=`)\w+(?=`)/g) ?? []), `Who hears ${event}`).toEqual(sorted(hearers));
  }
});
