import { useState } from 'react';

/** Whether a value has ever been another one: what stands as it did from the start needs no movement. */
export function useHasChanged(value: unknown): boolean {
  const [start] = useState(value);
  const [hasChanged, setChanged] = useState(false);
  if (value !== start && !hasChanged) setChanged(true);
  return hasChanged;
}
