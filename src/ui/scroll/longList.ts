/**
 * For a `FlatList` of hundreds of rows, whose rows are `memo` components. Few rows at a time, often, and not far
 * ahead: however fast it is scrolled, no frame waits for them.
 */
export const longList = { maxToRenderPerBatch: 4, updateCellsBatchingPeriod: 16, windowSize: 7 } as const;
