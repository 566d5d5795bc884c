import { enUS } from 'date-fns/locale/en-US';
import { th } from 'date-fns/locale/th';
import { vi } from 'date-fns/locale/vi';

/** How each language of the app writes dates. */
export const LOCALES = { en: enUS, th, vi } as const;
