import { dayFormatDaily, hoursOf } from '@/core/dates/labels';

export const LESSON_MINUTES = 25;

/** "23:50 - 00:15, 05/03/2027", from milliseconds: when the lesson runs, and the day on which it begins. */
export function slotText(start: number, day: number): string {
  const start_at = start / 1000;
  return `${hoursOf({ start_at, end_at: start_at + LESSON_MINUTES * 60 })}, ${dayFormatDaily(day)}`;
}
