/** Around the stage. */
export const EDGE = 8;
/** Around each tile and panel on it. */
export const GUTTER = 4;
