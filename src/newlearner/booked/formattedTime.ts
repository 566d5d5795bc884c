import { format } from 'date-fns/format';
import { isToday } from 'date-fns/isToday';
import { isTomorrow } from 'date-fns/isTomorrow';

import { dayFormatDaily } from '@/core/dates/labels';
import { $t } from '@/i18n';

/** "09:05 - Tomorrow", from Unix seconds. */
export function formattedTime(seconds: number): string {
  const start = seconds * 1000;
  const day = isToday(start)
    ? $t('common.today')
    : isTomorrow(start)
      ? $t('common.tomorrow')
      : dayFormatDaily(start, 'dd/MM/yyyy');
  return `${format(start, 'HH:mm')} - ${day}`;
}
