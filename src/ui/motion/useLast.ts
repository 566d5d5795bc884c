import { useState } from 'react';

/** The last value that was one: what leaves the screen keeps its content on the way. */
export function useLast<T>(value: T | undefined): T | undefined {
  const [last, setLast] = useState(value);
  if (value !== undefined && value !== last) setLast(value);
  return value ?? last;
}
