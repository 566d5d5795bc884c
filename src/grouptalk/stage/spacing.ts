/** Around the stage. */
export const EDGE = 8;
/** Around everything that stands there. */
export const GUTTER = 4;
