import { formatTime } from './formatTime';

/** When a room starts, in the device's time zone: "09:05, Today", or "09:05, 25/10/2022" on any but the next day. */
export function getDayEstimate(time: number): string {
  const day = new Date(time).toDateString();
  const now = new Date();
  const tomorrow = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1);
  const seconds = time / 1000;
  if (day === now.toDateString()) return formatTime(seconds, 'HH:mm, [Today]');
  return formatTime(seconds, day === tomorrow.toDateString() ? 'HH:mm, [Tomorrow]' : 'HH:mm, DD/MM/YYYY');
}
