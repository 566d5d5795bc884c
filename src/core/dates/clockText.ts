import { format } from 'date-fns/format';

const MINUTE_MS = 60_000;
const HALF_A_DAY_MS = 12 * 60 * MINUTE_MS;

/** How far the clocks here are behind those of Greenwich. */
const behind = (moment: number): number => new Date(moment).getTimezoneOffset() * MINUTE_MS;

/** In the night in which the clocks go back they show an hour twice. */
function isShownTwice(moment: number): boolean {
  const shift = behind(moment + HALF_A_DAY_MS) - behind(moment - HALF_A_DAY_MS);
  return shift > 0 && behind(moment - shift) !== behind(moment + shift);
}

/** "EDT" or "GMT+2" if the clocks here show the same time once more, else nothing. */
export const zoneIfTwice = (moment: number): string =>
  isShownTwice(moment)
    ? (/\S+$/.exec(new Date(moment).toLocaleTimeString('en-US', { timeZoneName: 'short' }))?.[0] ?? '')
    : '';

/** "01:30", or "01:30 EDT" if it comes twice that night. Takes milliseconds. */
export const clockText = (moment: number): string => [format(moment, 'HH:mm'), zoneIfTwice(moment)].join(' ').trim();

/** "01:00 - 01:25", or "01:00 - 01:25 EDT": a zone that both times have stands there once. */
export function clockSpan(start: number, end: number): string {
  const isOneZone = zoneIfTwice(start) === zoneIfTwice(end);
  return `${isOneZone ? format(start, 'HH:mm') : clockText(start)} - ${clockText(end)}`;
}
