const isData = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/** The new data with those parts of the old one that say the same: `memo` components of these are not drawn anew. */
export function reuseParts<T>(before: T, after: T): T {
  if (!isData(before) || !isData(after) || Array.isArray(before) !== Array.isArray(after)) return after;
  const parts = Object.entries(after).map(([name, part]) => [name, reuseParts(before[name], part)] as const);
  const isKept = ([name, part]: (typeof parts)[number]) => name in before && Object.is(before[name], part);
  if (parts.length === Object.keys(before).length && parts.every(isKept)) return before;
  return (Array.isArray(after) ? parts.map(([, part]) => part) : Object.fromEntries(parts)) as T;
}
