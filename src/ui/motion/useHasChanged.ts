import { useState } from 'react';

/** What stands so from the start doesn't move first. */
export function useHasChanged(value: unknown): boolean {
  const [start] = useState(value);
  const [hasChanged, setChanged] = useState(false);
  if (value !== start && !hasChanged) setChanged(true);
  return hasChanged;
}
