import { twoDigits } from '@/core/text';

/** "05:07" or "01:00:03"; whole days are not shown, and a start that lies ahead counts as now. */
export function elapsed(milliseconds: number): string {
  const seconds = Math.max(0, milliseconds / 1000);
  const hours = (seconds / 3600) % 24;
  const parts = [(seconds / 60) % 60, seconds % 60];
  return (hours >= 1 ? [hours, ...parts] : parts).map(twoDigits).join(':');
}
