import { format } from 'date-fns/format';
import { isSameWeek } from 'date-fns/isSameWeek';

import { $t, i18n } from '@/i18n';

import { serviceClock } from '../http/serviceClock';
import { clockSpan } from './clockText';
import { LOCALES } from './locales';
import { isToday, isTomorrow } from './today';

/** Milliseconds since 1970. What the service tells in seconds is multiplied by its reader. */
type Moment = number | Date;

const FULL_DATE = 'dd/MM/yyy';

/** By a pattern such as "HH:mm" or "EEE", in the app's language and the device's time zone. */
export const dateFormat = (moment: Moment, pattern: string): string =>
  format(moment, pattern, { locale: LOCALES[i18n.language] });

/** Always the date, as "05/03/2027". */
export const dayFormatDaily = (moment: Moment, pattern = FULL_DATE): string => format(moment, pattern);

/** "Today", "Tomorrow", the weekday within this week, else the date. Weeks start on Sunday. */
export function dayFormat(moment: Moment, pattern?: string): string {
  if (isToday(moment)) return $t('common.today');
  if (isTomorrow(moment)) return $t('common.tomorrow');
  return isSameWeek(moment, serviceClock.now()) ? dateFormat(moment, 'EEE') : dayFormatDaily(moment, pattern);
}

/** "09:00 - 09:25", from Unix seconds. A time that comes twice that night has its zone beside it. */
export const hoursOf = ({ start_at, end_at }: { start_at: number; end_at: number }): string =>
  clockSpan(start_at * 1000, end_at * 1000);

export const LESSON_MINUTES = 25;

/** "09:00 - 09:25", from the millisecond in which a lesson is to begin. */
export const lessonHours = (start: number): string => clockSpan(start, start + LESSON_MINUTES * 60_000);

/** "09:00 - 09:25, Tomorrow", from Unix seconds; nothing as long as one of them is unknown. */
export const timeOf = (
  { start_at = 0, end_at = 0 }: { start_at?: number; end_at?: number },
  dayOf: (moment: number) => string = dayFormat,
): string => (start_at && end_at ? `${hoursOf({ start_at, end_at })}, ${dayOf(start_at * 1000)}` : '');
