/**
 * Darkens a picture, so that white letters can be read: nothing up to the first percentage, enough from the second. It is
 * black, since any other tone turns the picture's colours to mud, and begins softly, so that no edge shows.
 */
export const shade = (angle: number, start: number, enough: number): string =>
  `linear-gradient(${angle}deg, #00000000 ${start}%, #00000030 ${(start + enough) / 2}%, #00000098 ${enough}%, #000000B8 100%)`;
