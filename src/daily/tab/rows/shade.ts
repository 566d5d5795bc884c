import { COLOR } from '@/ui/theme';

const { 900: dark } = COLOR.gray;

/** Darkens a picture, so that white letters can be read: nothing up to the first percentage, enough from the second. */
export const shade = (angle: number, start: number, enough: number): string =>
  `linear-gradient(${angle}deg, ${dark}00 ${start}%, ${dark}B0 ${enough}%, ${dark}E0 100%)`;
