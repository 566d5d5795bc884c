import type { PackageInfo } from '@/core/model/paymentRecords';

/** How long a package lasts, as "3month": so the payment page is told, and the events about it. */
export const packageTime = (bought: Partial<Pick<PackageInfo, 'time_amount' | 'base_time'>> | undefined) =>
  bought?.time_amount && bought.base_time ? `${bought.time_amount}${bought.base_time}` : undefined;
