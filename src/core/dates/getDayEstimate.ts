import { clockText } from './clockText';
import { dayFormatDaily } from './labels';
import { isToday, isTomorrow } from './today';

function dayOf(time: number): string {
  if (isToday(time)) return 'Today';
  return isTomorrow(time) ? 'Tomorrow' : dayFormatDaily(time);
}

/** When a room starts, in the device's time zone: "09:05, Today", or "09:05, 25/10/2022" on any but the next day. */
export const getDayEstimate = (time: number): string => `${clockText(time)}, ${dayOf(time)}`;
