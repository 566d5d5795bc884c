import { expect, test } from '@playwright/test';

import { measurements, take } from '../scripts/bench/measurements.ts';

// `npm run bench` walks through pages that change: its short forms tell when a measurement has to follow. They open pages
// and services of their own, at the real time: the journeys' own `test` would set another one for the services only.
for (const name of Object.keys(measurements) as (keyof typeof measurements)[]) {
  test(`${name} can be measured`, async () => {
    expect(await take(name, 'short')).not.toEqual([]);
  });
}
