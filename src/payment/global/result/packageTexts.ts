import { PackageTag } from '@/core/model/enums';
import type { PackageInfo } from '@/core/model/paymentRecords';
import { counted, dollarText } from '@/core/text';

export const isTrialPackage = ({ tags }: PackageInfo): boolean => tags.includes(PackageTag.TRIAL_PACKAGE);

/** What a learner from abroad has bought, and for how much. */
export function packageTexts(bought: PackageInfo) {
  const { time_amount, session_amount, discount, initial_price } = bought;
  const each = dollarText(initial_price.session_price, 'behind');
  return {
    name: isTrialPackage(bought) ? 'Trial Package' : counted(time_amount, 'month'),
    sessions: `${session_amount} sessions${each ? ` x ${each}` : ''}`,
    price: dollarText(initial_price.price, 'behind'),
    /** Only with a discount: how much it is, and the price without it. */
    saving:
      discount > 0 ? { share: `-${discount}%`, before: dollarText(initial_price.original_price, 'behind') } : undefined,
  };
}
