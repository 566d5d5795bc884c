import { addDays } from 'date-fns/addDays';
import { isSameDay } from 'date-fns/isSameDay';
import { isSameHour } from 'date-fns/isSameHour';
import { isToday } from 'date-fns/isToday';
import { set } from 'date-fns/set';
import { startOfDay } from 'date-fns/startOfDay';

import { dateFormat } from '@/core/dates/labels';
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

const marks = (count: number, step = 1) => Array.from({ length: count }, (_, place) => place * step);

/** "10 PM" or "22", as people write it. */
const hourText = (time: Date): string => dateFormat(time, 'p').replace(':00', '');

/** Day, hour and minute beside the chosen time: each leads to the nearest start that there is. */
export function startChoices(span: Span, chosen: number): Record<'days' | 'hours' | 'minutes', DateChoice[]> {
  const time = new Date(chosen);
  const first = new Date(span.first);
  const isOut = (from: Date, to = from) => +to < span.first || +from > span.last;
  return {
    days: marks(8)
      .map((place) => addDays(startOfDay(first), place))
      .filter((day) => +day <= span.last)
      .map((day) => ({
        day: within(span, set(day, { hours: time.getHours(), minutes: time.getMinutes() })),
        text: isToday(day) ? $t('common.today') : dateFormat(day, 'dd/MM'),
        name: dateFormat(day, 'PPPP'),
        isChosen: isSameDay(day, time),
        isNow: false,
      })),
    hours: marks(24).map((hours) => {
      const begin = set(time, { hours, minutes: 0 });
      return {
        day: within(span, set(time, { hours })),
        text: hourText(begin),
        name: dateFormat(begin, 'p'),
        isChosen: isSameHour(begin, time),
        isNow: false,
        disabled: isOut(begin, set(time, { hours, minutes: 55 })),
      };
    }),
    minutes: marks(12, 5).map((minutes) => {
      const day = set(time, { minutes });
      return {
        day,
        text: dateFormat(day, 'mm'),
        name: dateFormat(day, 'p'),
        isChosen: +day === chosen,
        isNow: false,
        disabled: isOut(day),
      };
    }),
  };
}
