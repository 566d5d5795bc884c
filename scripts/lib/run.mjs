import { spawn } from 'node:child_process';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('../..', import.meta.url));
const bin = join(root, 'node_modules', '.bin');

/** Node 24 comes with the project, so the machine's own may be older. */
export const projectNode = join(bin, 'node');

const env = { ...process.env, PATH: bin + delimiter + process.env.PATH, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/** What ends this program ends what it started: a service left behind would keep its port. */
const children = new Set();
process.on('exit', () => children.forEach((child) => child.kill()));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(143));

// A signal to npm ends the shell between npm and this program, and goes no further.
const { ppid } = process;
if (process.env.npm_lifecycle_event) setInterval(() => process.ppid === ppid || process.exit(143), 500).unref();

/**
 * Runs a program and gives its output. Quiet programs show what they said only when they fail; `hidden` lines never show.
 * An interactive one has the terminal for itself.
 * @param {string} command
 * @param {string[]} args
 * @param {{ isQuiet?: boolean, isInteractive?: boolean, hidden?: RegExp, env?: Record<string, string>, mayFail?: boolean, folder?: string }} [options]
 * @returns {Promise<{ code: number, output: string }>}
 */
export function run(
  command,
  args,
  { isQuiet = false, isInteractive = false, hidden, env: extra = {}, mayFail = false, folder = '' } = {},
) {
  return new Promise((resolve, reject) => {
    const stdio = isInteractive ? 'inherit' : ['ignore', 'pipe', 'pipe'];
    const child = spawn(command, args, { cwd: join(root, folder), env: { ...env, ...extra }, stdio });
    children.add(child);
    let output = '';
    for (const [stream, target] of [
      [child.stdout, process.stdout],
      [child.stderr, process.stderr],
    ]) {
      stream?.on('data', (chunk) => {
        output += chunk;
        if (isQuiet) return;
        target.write(hidden ? String(chunk).replace(/.*\n/g, (line) => (hidden.test(line.trim()) ? '' : line)) : chunk);
      });
    }
    child.on('error', reject);
    child.on('close', (code) => {
      children.delete(child);
      if (code === 0 || mayFail) return resolve({ code: code ?? 1, output });
      if (isQuiet) process.stderr.write(output);
      reject(new Error(`${[command, ...args].join(' ')} ended with code ${code}`));
    });
  });
}

/** Says what is going on, and how long it took. Other steps may go on meanwhile. */
export async function step(text, task) {
  const start = Date.now();
  process.stdout.write(`${text} …\n`);
  const result = await task();
  process.stdout.write(`${text}: done in ${((Date.now() - start) / 1000).toFixed(1)} s\n`);
  return result;
}
