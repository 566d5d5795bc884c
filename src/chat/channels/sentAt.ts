import { dateFormat } from '@/core/dates/labels';
import { isToday } from '@/core/dates/today';

/** The hour of what was said today, the day of everything else. Takes Unix seconds. */
export function sentAt(seconds: number): string {
  const moment = seconds * 1000;
  return dateFormat(moment, isToday(moment) ? 'hh:mm a' : 'dd/MM');
}
