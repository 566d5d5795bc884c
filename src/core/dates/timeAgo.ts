import { formatDistance } from 'date-fns';
import { enAU } from 'date-fns/locale/en-AU';
import { th } from 'date-fns/locale/th';
import { vi } from 'date-fns/locale/vi';

import type { Language } from '@/i18n';

const LOCALES = { en: enAU, th, vi } as const;

/** "about 2 hours ago", from milliseconds. */
export const timeAgo = (moment: number, language: Language): string =>
  formatDistance(moment, Date.now(), { addSuffix: true, locale: LOCALES[language] });
