import { addDays } from 'date-fns/addDays';
import { isSameDay } from 'date-fns/isSameDay';
import { set } from 'date-fns/set';
import { startOfDay } from 'date-fns/startOfDay';

import { zoneIfTwice } from '@/core/dates/clockText';
import { dateFormat } from '@/core/dates/labels';
import { isToday } from '@/core/dates/today';
import { $t } from '@/i18n';
import type { DateChoice } from '@/ui/picker/dateChoices';

const MINUTE_MS = 60_000;
const STEP_MS = 5 * MINUTE_MS;
const WEEK_MS = 7 * 24 * 60 * MINUTE_MS;

/** Rooms start at 10:05 or 10:10. The minute that has just begun counts, too. */
export const nextStart = (now: number): number => Math.ceil(Math.floor(now / MINUTE_MS) / 5) * STEP_MS;

export interface Span {
  first: number;
  last: number;
}

/** When a room can start that is planned now. */
export const startSpan = (now: number): Span => ({
  first: nextStart(now),
  last: Math.floor((now + WEEK_MS) / STEP_MS) * STEP_MS,
});

/** The nearest start that there is. */
export const clampedStart = ({ first, last }: Span, time: number): number => Math.min(Math.max(time, first), last);

const within = (span: Span, time: Date): Date => new Date(clampedStart(span, +time));

/** The hours that the clocks here show on a day, each by its starts: two at one o'clock in the night they go back. */
function hoursOfDay(day: number): number[][] {
  const hours: number[][] = [];
  const end = +addDays(startOfDay(day), 1);
  const mark = (start: number) => dateFormat(start, 'HH xxx');
  for (let start = +startOfDay(day); start < end; start += STEP_MS) {
    const hour = hours.at(-1);
    if (hour && mark(hour[0]!) === mark(start)) hour.push(start);
    else hours.push([start]);
  }
  return hours;
}

/** "10 PM" or "22", as people write it. */
const hourText = (time: number): string => dateFormat(time, 'p').replace(':00', '');

/** "10:05 PM", or "1:05 AM EDT". */
export const startText = (time: number): string => [dateFormat(time, 'p'), zoneIfTwice(time)].join(' ').trim();

/** Day, hour and minute beside the chosen time: each leads to the nearest start that there is. */
export function startChoices(span: Span, chosen: number): Record<'days' | 'hours' | 'minutes', DateChoice[]> {
  const time = new Date(chosen);
  const isOut = (start: number) => start < span.first || start > span.last;
  const hours = hoursOfDay(chosen);
  const minutes = hours.find((starts) => starts.includes(chosen)) ?? [];
  return {
    days: Array.from({ length: 8 }, (_, place) => addDays(startOfDay(span.first), place))
      .filter((day) => +day <= span.last)
      .map((day) => ({
        day: within(span, set(day, { hours: time.getHours(), minutes: time.getMinutes() })),
        text: isToday(day) ? $t('common.today') : dateFormat(day, 'dd/MM'),
        name: dateFormat(day, 'PPPP'),
        isChosen: isSameDay(day, time),
        isNow: false,
      })),
    hours: hours.map((starts) => {
      const begin = starts[0]!;
      const same = starts.find((start) => new Date(start).getMinutes() === time.getMinutes());
      return {
        day: within(span, new Date(same ?? begin)),
        text: hourText(begin),
        detail: zoneIfTwice(begin),
        name: startText(begin),
        isChosen: starts === minutes,
        isNow: false,
        disabled: starts.every(isOut),
      };
    }),
    minutes: minutes.map((start) => ({
      day: new Date(start),
      text: dateFormat(start, 'mm'),
      name: startText(start),
      isChosen: start === chosen,
      isNow: false,
      disabled: isOut(start),
    })),
  };
}
