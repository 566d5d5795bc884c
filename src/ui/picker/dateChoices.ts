import { addMonths } from 'date-fns/addMonths';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { isSameDay } from 'date-fns/isSameDay';
import { min } from 'date-fns/min';

import { dateFormat } from '@/core/dates/labels';
import { LOCALES } from '@/core/dates/locales';
import { i18n } from '@/i18n';

export interface DateChoice {
  /** Where it leads. */
  day: Date;
  text: string;
  /** What a screen reader says in place of the text. */
  name?: string;
  isChosen: boolean;
  /** It is this year, this month, today. */
  isNow: boolean;
  /** It has yet to come. */
  disabled?: boolean;
}

interface Shown {
  day: Date;
  isChosen: boolean;
  today: Date;
}

/** The oldest people of all have lived so long. */
const YEARS = 120;

/** The same day so many months on, or the last one before it that there is. None has yet to come. */
export const turned = ({ day, today }: Pick<Shown, 'day' | 'today'>, months: number): Date =>
  min([addMonths(day, months), today]);

/** The newest first. */
export function years({ day, isChosen, today }: Shown): DateChoice[] {
  const now = today.getFullYear();
  return Array.from({ length: YEARS }, (_, back) => ({
    day: turned({ day, today }, (now - back - day.getFullYear()) * 12),
    text: String(now - back),
    isChosen: isChosen && day.getFullYear() === now - back,
    isNow: back === 0,
  }));
}

export function months({ day, isChosen, today }: Shown): DateChoice[] {
  const isThisYear = day.getFullYear() === today.getFullYear();
  return Array.from({ length: 12 }, (_, month) => ({
    day: turned({ day, today }, month - day.getMonth()),
    text: dateFormat(new Date(2000, month), 'LLLL'),
    isChosen: isChosen && day.getMonth() === month,
    isNow: isThisYear && today.getMonth() === month,
    disabled: isThisYear && month > today.getMonth(),
  }));
}

/** The day with which weeks begin here: 0 for Sunday. */
const weekStart = (): number => LOCALES[i18n.language].options?.weekStartsOn ?? 0;

/** "Su" to "Sa"; the 2nd of January 2000 was a Sunday. */
export const weekdays = (): string[] =>
  Array.from({ length: 7 }, (_, place) => dateFormat(new Date(2000, 0, 2 + place + weekStart()), 'EEEEEE'));

/** Under their weekdays. */
export function days({ day: shown, isChosen, today }: Shown): (DateChoice | undefined)[] {
  const [year, month] = [shown.getFullYear(), shown.getMonth()];
  const before = (new Date(year, month).getDay() - weekStart() + 7) % 7;
  const all = Array.from({ length: getDaysInMonth(shown) }, (_, place) => {
    const day = new Date(year, month, place + 1);
    return {
      day,
      text: String(place + 1),
      name: dateFormat(day, 'PPPP'),
      isChosen: isChosen && isSameDay(day, shown),
      isNow: isSameDay(day, today),
      disabled: day > today,
    };
  });
  return [...Array.from({ length: before }, () => undefined), ...all];
}
