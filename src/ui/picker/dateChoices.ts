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
  /** Stands small below the text. */
  detail?: string;
  /** What a screen reader says in place of the text. */
  name?: string;
  isChosen: boolean;
  /** It is this year, this month, today. */
  isNow: boolean;
  /** It has yet to come. */
  disabled?: boolean;
}

export interface ShownDay {
  day: Date;
  isChosen: boolean;
  today: Date;
}

/** So many stand on a page. Today's year is the last of its page. */
const YEARS = 30;

/** The same day so many months on, or the last one before it that there is. None has yet to come. */
export const turned = ({ day, today }: Pick<ShownDay, 'day' | 'today'>, months: number): Date =>
  min([addMonths(day, months), today]);

function years({ day, isChosen, today }: ShownDay): DateChoice[] {
  const [year, now] = [day.getFullYear(), today.getFullYear()];
  const last = now - Math.floor((now - year) / YEARS) * YEARS;
  return Array.from({ length: YEARS }, (_, place) => {
    const other = last - YEARS + 1 + place;
    return {
      day: turned({ day, today }, (other - year) * 12),
      text: String(other),
      isChosen: isChosen && other === year,
      isNow: other === now,
    };
  });
}

/** By its number where people do so: "Tháng 9". */
const monthName = (month: number): string => new Date(2000, month).toLocaleDateString(i18n.language, { month: 'long' });

function months({ day, isChosen, today }: ShownDay): DateChoice[] {
  const isThisYear = day.getFullYear() === today.getFullYear();
  return Array.from({ length: 12 }, (_, month) => ({
    day: turned({ day, today }, month - day.getMonth()),
    text: monthName(month),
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
function days({ day: shown, isChosen, today }: ShownDay): (DateChoice | undefined)[] {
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

interface DatePage {
  title: (shown: ShownDay) => string;
  choices: (shown: ShownDay) => readonly (DateChoice | undefined)[];
  columns: number;
  /** From one page to the next. */
  months: number;
}

/** What a day is found by, from far to near. */
export const datePages: Record<'year' | 'month' | 'day', DatePage> = {
  year: {
    title: (shown) => [years(shown)[0], years(shown).at(-1)].map((choice) => choice?.text).join(' – '),
    choices: years,
    columns: 5,
    months: YEARS * 12,
  },
  month: { title: ({ day }) => String(day.getFullYear()), choices: months, columns: 3, months: 12 },
  day: {
    title: ({ day }) => `${monthName(day.getMonth())} ${day.getFullYear()}`,
    choices: days,
    columns: 7,
    months: 1,
  },
};
