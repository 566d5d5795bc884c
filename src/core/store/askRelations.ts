import { session } from '../session/session';

interface Known {
  relation: Record<'mods' | 'friends', { entities: Record<number, unknown> }>;
}

/**
 * Called before the service is asked how the learner stands to others. What it returns tells for each of them whether
 * the answer counts: whatever has changed here since then is newer, and the learner may be another one by now.
 */
export function askRelations(list: keyof Known['relation'], getState: () => unknown): (id: number) => boolean {
  const { number } = session;
  const known = () => (getState() as Known).relation[list].entities;
  const before = known();
  return (id) => number === session.number && known()[id] === before[id];
}
