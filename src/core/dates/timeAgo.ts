import { formatDistance } from 'date-fns/formatDistance';

import type { Language } from '@/i18n';

import { serviceClock } from '../http/serviceClock';
import { LOCALES } from './locales';

/** "about 2 hours ago", from milliseconds. */
export const timeAgo = (moment: number, language: Language): string =>
  formatDistance(moment, serviceClock.now(), { addSuffix: true, locale: LOCALES[language] });
