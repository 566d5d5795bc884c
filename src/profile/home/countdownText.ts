import { twoDigits } from '@/core/text';

/** As "72:00:00"; nothing once the time is over. */
export function countdownText(seconds: number): string {
  if (seconds < 0) return '';
  return [seconds / 3600, (seconds / 60) % 60, seconds % 60].map(twoDigits).join(':');
}
