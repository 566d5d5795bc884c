import { startOfDay } from 'date-fns/startOfDay';

export type PartOfDay = 'morning' | 'afternoon' | 'evening';

export interface DayPart {
  name: PartOfDay;
  times: number[];
}

export interface Day {
  /** Its midnight here. All moments are milliseconds. */
  start: number;
  /** Those in which there is a time, from morning to evening. */
  parts: DayPart[];
}

function partOf(time: number): PartOfDay {
  const hour = new Date(time).getHours();
  if (hour < 12) return 'morning';
  return hour < 18 ? 'afternoon' : 'evening';
}

/** Bookable times as a calendar shows them on this device's clock, earliest first. */
export function daysOf(times: readonly number[]): Day[] {
  const days: Day[] = [];
  for (const time of [...new Set(times)].sort((a, b) => a - b)) {
    const start = startOfDay(time).getTime();
    if (days.at(-1)?.start !== start) days.push({ start, parts: [] });
    const parts = days.at(-1)!.parts;
    const name = partOf(time);
    if (parts.at(-1)?.name !== name) parts.push({ name, times: [] });
    parts.at(-1)!.times.push(time);
  }
  return days;
}
