import { dateFormat } from '@/core/dates/labels';

const DAY = 'dd/MM';

/** The hour of what was said today, the day of everything else. Takes Unix seconds. */
export function sentAt(seconds: number): string {
  const moment = seconds * 1000;
  const day = dateFormat(moment, DAY);
  return day === dateFormat(Date.now(), DAY) ? dateFormat(moment, 'hh:mm a') : day;
}
