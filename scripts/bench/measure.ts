/*
 * Takes the measurements named as arguments, or all of them without any, one after another. One
 * that fails is noted, the rest still run, and the exit code becomes 1.
 */
import { measurements, take } from './measurements.ts';

const wanted = process.argv.slice(2);
const failed: string[] = [];
for (const name of Object.keys(measurements) as (keyof typeof measurements)[]) {
  if (wanted.length > 0 && !wanted.includes(name)) continue;
  try {
    for (const figure of await take(name, 'full')) console.log(figure);
  } catch (error) {
    console.error(`${name}:`, error);
    failed.push(name);
  }
}
if (failed.length > 0) {
  console.error(`Could not be measured: ${failed.join(', ')}`);
  process.exitCode = 1;
}
