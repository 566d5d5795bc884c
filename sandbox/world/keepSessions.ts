import { existsSync, readFileSync, writeFileSync } from 'node:fs';

import type { Tokens } from '../../src/core/model/records.ts';
import type { World } from './world.ts';

/**
 * Who is signed in stays so when this process gives way to its next one: its last act is to write them down. If
 * that changes its form, the file gets another name: old ones outlive a pull.
 */
export function keepSessions(file: string, world: () => World): void {
  const { sessions, accounts } = world();
  const kept = existsSync(file) ? (JSON.parse(readFileSync(file, 'utf8')) as [number, Tokens][]) : [];
  // Whoever signed up in the earlier world is not known in this one.
  for (const [id, tokens] of kept) if (accounts.learners.has(id)) sessions.start(id, tokens);
  process.on('exit', () => writeFileSync(file, JSON.stringify(world().sessions.all)));
  process.on('SIGTERM', () => process.exit());
}
