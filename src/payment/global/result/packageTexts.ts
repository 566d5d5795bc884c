import { PackageTag } from '@/core/model/enums';
import type { PackageInfo } from '@/core/model/paymentRecords';
import { counted } from '@/core/text';

export const isTrialPackage = ({ tags }: PackageInfo): boolean => tags.includes(PackageTag.TRIAL_PACKAGE);

const dollars = (amount: number): string => `${amount}$`;

/** What a learner from abroad has bought, and for how much. */
export function packageTexts(bought: PackageInfo) {
  const { time_amount, session_amount, discount, initial_price } = bought;
  return {
    name: isTrialPackage(bought) ? 'Trial Package' : counted(time_amount, 'month'),
    sessions: `${session_amount} sessions x ${dollars(initial_price.session_price)}`,
    price: dollars(initial_price.price),
    /** Only with a discount: how much it is, and the price without it. */
    saving: discount > 0 ? { share: `-${discount}%`, before: dollars(initial_price.original_price) } : undefined,
  };
}
