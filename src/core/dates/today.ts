import { addDays } from 'date-fns/addDays';
import { isSameDay } from 'date-fns/isSameDay';

import { serviceClock } from '../http/serviceClock';

/** By the service's clock and the device's time zone. */
export const isToday = (moment: number | Date): boolean => isSameDay(moment, serviceClock.now());

export const isTomorrow = (moment: number | Date): boolean => isSameDay(moment, addDays(serviceClock.now(), 1));
