import { twoDigits } from '@/core/text/twoDigits';

/** Longer tokens stand before the shorter ones that they begin with. */
const TOKENS = /\[([^\]]*)\]|YYYY|YY|MMMM|MMM|MM|M|DD|D|dddd|ddd|HH|H|hh|h|mm|m|ss|s|A|a/g;

const VALUES: Record<string, (time: Date) => string | number> = {
  YYYY: (time) => time.getFullYear(),
  YY: (time) => twoDigits(time.getFullYear() % 100),
  MMMM: (time) => time.toLocaleDateString('en-US', { month: 'long' }),
  MMM: (time) => time.toLocaleDateString('en-US', { month: 'short' }),
  MM: (time) => twoDigits(time.getMonth() + 1),
  M: (time) => time.getMonth() + 1,
  DD: (time) => twoDigits(time.getDate()),
  D: (time) => time.getDate(),
  dddd: (time) => time.toLocaleDateString('en-US', { weekday: 'long' }),
  ddd: (time) => time.toLocaleDateString('en-US', { weekday: 'short' }),
  HH: (time) => twoDigits(time.getHours()),
  H: (time) => time.getHours(),
  hh: (time) => twoDigits(time.getHours() % 12 || 12),
  h: (time) => time.getHours() % 12 || 12,
  mm: (time) => twoDigits(time.getMinutes()),
  m: (time) => time.getMinutes(),
  ss: (time) => twoDigits(time.getSeconds()),
  s: (time) => time.getSeconds(),
  A: (time) => (time.getHours() < 12 ? 'AM' : 'PM'),
  a: (time) => (time.getHours() < 12 ? 'am' : 'pm'),
};

/**
 * Unix seconds by a pattern that the service sends, as "HH:mm DD/MM/YYYY", in the device's time zone; [text] stands as
 * written. The app's own texts take `core/dates`.
 */
export function formatTime(seconds: number, pattern: string): string {
  const time = new Date(seconds * 1000);
  return pattern.replace(TOKENS, (token, literal?: string) => literal ?? String(VALUES[token]?.(time) ?? token));
}
