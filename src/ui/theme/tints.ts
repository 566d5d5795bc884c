const TINTS = ['#f1d6e6', '#ffe5cd', '#dbdcf2', '#daf1e4'];

/** A soft fill for what stands in a list, by its place from 0: again and again the same four. */
export const tintAt = (place: number): string => TINTS[place % TINTS.length]!;
