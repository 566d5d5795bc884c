import { twoDigits } from '../text/twoDigits';

/** What is left of a countdown: 125 seconds are "02:05", 6000 "100:00". */
export const minutesText = (seconds: number): string => {
  const left = Math.max(0, seconds);
  return `${twoDigits(left / 60)}:${twoDigits(left % 60)}`;
};
