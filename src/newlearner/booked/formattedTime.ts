import { clockText } from '@/core/dates/clockText';
import { dayFormatDaily } from '@/core/dates/labels';
import { isToday, isTomorrow } from '@/core/dates/today';
import { $t } from '@/i18n';

/** "09:05 - Tomorrow", from Unix seconds. */
export function formattedTime(seconds: number): string {
  const start = seconds * 1000;
  const day = isToday(start)
    ? $t('common.today')
    : isTomorrow(start)
      ? $t('common.tomorrow')
      : dayFormatDaily(start, 'dd/MM/yyyy');
  return `${clockText(start)} - ${day}`;
}
