/*
 * Turns seconds into minutes and seconds; a negative count is taken as zero.
 */
import { twoDigits } from '@/core/text/twoDigits';

/** 125 seconds are 02:05. */
export const clockText = (seconds: number): string => {
  const left = Math.max(0, seconds);
  return `${twoDigits(left / 60)}:${twoDigits(left % 60)}`;
};
