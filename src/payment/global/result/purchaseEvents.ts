import { PaymentStatus } from '@/core/model/enums';
import type { PurchasedPackage } from '@/core/model/paymentRecords';
import type { MarketingEvent } from '@/shell/tracking';

import { isTrialPackage } from './packageTexts';

type Event = MarketingEvent | `User_Purchase_${string}`;

const UPGRADES: Partial<Record<number, Event>> = {
  1: 'Upgrade_user_1month',
  3: 'Upgrade_user_3month',
  6: 'Upgrade_user_6month',
};

/** What marketing hears of a purchase. Each kind of news is told by itself, whenever it becomes true or another one. */
export function purchaseEvents(
  purchase: Pick<PurchasedPackage, 'status' | 'package_info'> | undefined,
  /** The learner had a course before. */
  isUpgrade: boolean,
): Record<'course' | 'trial' | 'upgrade', Event[]> {
  const none = { course: [], trial: [], upgrade: [] };
  if (purchase?.status !== PaymentStatus.SUCCESS) return none;
  const { package_info: bought } = purchase;
  if (isTrialPackage(bought)) return { ...none, trial: ['User_Pay_Test_Done'] };
  const { time_amount, base_time } = bought;
  const upgrade = isUpgrade ? UPGRADES[time_amount] : undefined;
  return {
    course: time_amount ? [`User_Purchase_${time_amount}${base_time}_Done`, 'User_Purchase_all_Done'] : [],
    trial: [],
    upgrade: upgrade ? [upgrade] : [],
  };
}
