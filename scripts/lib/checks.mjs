import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { root, run, step } from './run.mjs';

const FILE = join(root, 'test-results/counts.json');

/** What has passed and failed so far; the phone bundles go on where the tests ended. */
export class Checks {
  /** `shaky` names what has passed at the second try only. */
  counts = { passed: 0, failed: 0, shaky: [] };

  static continued() {
    const checks = new Checks();
    try {
      checks.counts = JSON.parse(readFileSync(FILE, 'utf8'));
    } catch {
      checks.counts.failed = 1;
    }
    return checks;
  }

  add(passed, failed, shaky = []) {
    this.counts.passed += passed;
    this.counts.failed += failed;
    this.counts.shaky.push(...shaky);
  }

  /** A program that is one check: its exit code tells. */
  async run(title, command, args, options) {
    const { code, output } = await step(title, () => run(command, args, { isQuiet: true, mayFail: true, ...options }));
    this.add(code === 0 ? 1 : 0, code === 0 ? 0 : 1);
    if (code !== 0) console.log(output);
    return code === 0;
  }

  /** A test runner that writes a report, which `count` reads into [passed, failed, shaky]. */
  async runTests(title, command, args, report, count, options) {
    const { code, output } = await step(title, () => run(command, args, { isQuiet: true, mayFail: true, ...options }));
    let counted = [0, 0];
    try {
      counted = count(JSON.parse(readFileSync(join(root, report), 'utf8')));
    } catch {
      // Without a report nothing can have passed.
    }
    let [passed, failed, shaky = []] = counted;
    if (code !== 0 && failed === 0) failed = 1;
    this.add(passed, failed, shaky);
    if (failed > 0 || shaky.length > 0) console.log(output);
    console.log(`${title}: ${passed} passed, ${failed} failed`);
  }

  /** The closing line, and the exit code that goes with it. */
  finish() {
    mkdirSync(join(root, 'test-results'), { recursive: true });
    writeFileSync(FILE, JSON.stringify(this.counts));
    for (const name of this.counts.shaky) console.log(`Passed at the second try only, a fault to be mended: ${name}`);
    console.log(`${this.counts.passed} passed, ${this.counts.failed} failed`);
    process.exitCode = this.counts.failed > 0 || this.counts.passed === 0 ? 1 : 0;
  }
}
