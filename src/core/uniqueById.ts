/** Of records with the same id the first stays. */
export function uniqueById<T extends { id?: unknown }>(records: T[]): T[] {
  const seen = new Set<unknown>();
  return records.filter(({ id }) => !seen.has(id) && seen.add(id));
}
