/**
 * Darkens a picture, so that white letters can be read: nothing up to the first place, enough from the second. It is
 * black, since any other tone turns the picture's colours to mud, and begins softly, so that no edge shows.
 */
export const shade = (angle: number, start: number, enough: number, unit: '%' | 'px' = '%'): string =>
  `linear-gradient(${angle}deg, #00000000 ${start}${unit}, #00000030 ${(start + enough) / 2}${unit}, #00000098 ${enough}${unit}, #000000B8 100%)`;
