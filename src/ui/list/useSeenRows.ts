import { useEffect, useRef } from 'react';

/** Lists take one listener for their whole life, or none. */
export function useSeenRows<Row>(onRowsSeen?: (rows: readonly Row[]) => void) {
  const latest = useRef(onRowsSeen);
  useEffect(() => {
    latest.current = onRowsSeen;
  });
  const tell = useRef(({ viewableItems }: { viewableItems: { item: Row }[] }) =>
    latest.current?.(viewableItems.map(({ item }) => item)),
  );
  return onRowsSeen && tell.current;
}
