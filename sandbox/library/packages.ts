import type { SubscriptionPackage, SubscriptionPackageGroup } from '../../src/core/model/records.ts';
import { planById, pricesOf, TRIAL_PLAN_ID } from './plans.ts';
import type { Currency, Plan } from './plans.ts';
import { NATIVE, PHILIPPINE } from './teachers.ts';

function forSale(item: Plan, currency: Currency): SubscriptionPackage {
  const prices = pricesOf(item, currency);
  return {
    id: item.id,
    name: item.name,
    priority: item.isTrial ? 200 : item.isRecommended ? 100 : 50 - item.months,
    is_recommended: item.isRecommended,
    tags: item.tags,
    session_amount: item.sessions,
    time_amount: item.months,
    // In Vietnam the app shows it as it comes, behind the number.
    base_time: currency === 'VND' && item.months > 1 ? 'months' : 'month',
    discount: item.discount,
    price: prices.price,
    session_price: prices.session_price,
    currency,
    initial_price: prices,
  };
}

interface Group {
  native?: boolean;
  name: string;
  description: string;
  /** The packages by id, in sub-lists. */
  plans: number[][];
}

const NATIVES = {
  native: true,
  name: 'Native teachers',
  description: 'From Britain, America, Australia and beyond',
  plans: [[21, 22, 23]],
};
const FILIPINOS = { name: 'Filipino teachers', description: 'Friendly, clear and patient', plans: [[11, 12, 13]] };

const GROUPS = {
  vietnam: [
    { name: 'Regular', description: '2 to 4 lessons a week', plans: [[11, 12, 13], [14]] },
    { name: 'Intensive', description: 'A lesson every day', plans: [[15, 16, 17]] },
    { name: 'Flexible', description: 'A year to use them', plans: [[18, 19]] },
    NATIVES,
  ],
  abroad: [FILIPINOS, NATIVES],
  /** Newcomers can begin with a single lesson. */
  newFromAbroad: [{ ...FILIPINOS, plans: [[TRIAL_PLAN_ID, 11, 12, 13]] }, NATIVES],
} satisfies Record<string, Group[]>;

export type Offer = keyof typeof GROUPS;

export function packageGroups(offer: Offer): SubscriptionPackageGroup[] {
  const currency = offer === 'vietnam' ? 'VND' : 'USD';
  return GROUPS[offer].map(({ native = false, name, description, plans }: Group) => ({
    moderator_original_type: native ? NATIVE : PHILIPPINE,
    name,
    description,
    base_sessions: plans.map((ids) => ({
      packages: ids.flatMap((id) => planById(id) ?? []).map((item) => forSale(item, currency)),
    })),
  }));
}
