import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { root } from './run.mjs';

const versionsIn = (file) => JSON.parse(readFileSync(join(root, file), 'utf8')).packages;

/** Whether the packages that the project asks for are there, whoever has installed them: npm writes down what it did. */
export function arePackagesIn() {
  try {
    const there = versionsIn('node_modules/.package-lock.json');
    const asked = Object.entries(versionsIn('package-lock.json')).filter(([path]) => path);
    // What other systems need is optional.
    return asked.every(([path, { version, optional }]) => (path in there ? there[path].version === version : optional));
  } catch {
    return false;
  }
}
