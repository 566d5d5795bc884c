import { getCalendars } from 'expo-localization';

import { dateFormat } from '@/core/dates/labels';
import { serviceClock } from '@/core/http';

const getDeviceTimeZone = (): string | null | undefined => getCalendars()[0]?.timeZone;

/** The clock by which this device shows all times, as "Asia/Bangkok 14:05". */
export const currentTimeInCurrentCountry = (): string =>
  [getDeviceTimeZone(), dateFormat(serviceClock.now(), 'HH:mm')].filter(Boolean).join(' ');
