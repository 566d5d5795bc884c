const QUIET = 0.01;

/** From a level between 0 and 1 to 0 to 255, spread as ears hear it; the hiss of a quiet room is silence. */
export const volumeOf = (level: number): number => (level < QUIET ? 0 : Math.round(255 * Math.sqrt(level)));
