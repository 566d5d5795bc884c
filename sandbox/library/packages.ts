import { PackageTag, PaymentMethodType } from '../../src/core/model/enums.ts';
import type {
  PackageInfo,
  PackageTagInfo,
  PaymentMethodInfo,
  SubscriptionPackage,
  SubscriptionPackageGroup,
} from '../../src/core/model/records.ts';
import { NATIVE, PHILIPPINE } from './teachers.ts';

interface Plan extends SubscriptionPackage {
  native: boolean;
  trial: boolean;
}

const DONG_PER_DOLLAR = 25_000;
const TAGS: Record<string, PackageTagInfo> = {
  best: { name: 'Most popular', background_color: '#FF8A00', text_color: '#FFFFFF' },
  saver: { name: 'Best price', background_color: '#2971F0', text_color: '#FFFFFF' },
  trial: { name: 'Trial Package', background_color: '#38A169', text_color: '#FFFFFF' },
};

function plan(
  id: number,
  native: boolean,
  months: number,
  sessions: number,
  full: number,
  discount: number,
  tag?: string,
): Plan {
  const price = Math.round(full * (1 - discount / 100));
  const session = Math.round((price / sessions) * 100) / 100;
  return {
    id,
    native,
    trial: tag === 'trial',
    name: tag === 'trial' ? 'Trial session' : `${months} ${months === 1 ? 'month' : 'months'}, ${sessions} sessions`,
    priority: tag === 'best' ? 100 : 50 - months,
    is_recommended: tag === 'best',
    tags: tag && TAGS[tag] ? [TAGS[tag]] : [],
    session_amount: sessions,
    time_amount: months,
    base_time: 'month',
    discount,
    price: price * DONG_PER_DOLLAR,
    session_price: Math.round(session * DONG_PER_DOLLAR),
    currency: 'VND',
    initial_price: { price, session_price: session, original_price: full },
  };
}

const PLANS: Plan[] = [
  plan(11, false, 1, 12, 36, 0),
  plan(12, false, 3, 40, 110, 20, 'best'),
  plan(13, false, 6, 90, 240, 30, 'saver'),
  plan(21, true, 1, 12, 96, 0),
  plan(22, true, 3, 40, 300, 15, 'best'),
  plan(23, true, 6, 90, 640, 25, 'saver'),
  plan(31, false, 1, 1, 5, 60, 'trial'),
  { ...plan(32, false, 1, 5, 0, 0, 'trial'), name: 'Welcome gift' },
];

export const TRIAL_PLAN_ID = 31;
export const STANDARD_PLAN_ID = 11;
export const POPULAR_PLAN_ID = 12;
export const planById = (id: number) => PLANS.find((item) => item.id === id);

const forSale = ({ native: _native, trial: _trial, ...sold }: Plan): SubscriptionPackage => sold;

const group = (native: boolean, name: string, description: string): SubscriptionPackageGroup => ({
  moderator_original_type: native ? NATIVE : PHILIPPINE,
  name,
  description,
  base_sessions: [{ packages: PLANS.filter((item) => item.native === native && !item.trial).map(forSale) }],
});

export const PACKAGE_GROUPS: SubscriptionPackageGroup[] = [
  group(false, 'Philippine teachers', 'Friendly, clear and patient'),
  group(true, 'Native teachers', 'From Britain, America, Australia and beyond'),
];

export const infoOf = (item: Plan): PackageInfo => ({
  id: item.id,
  name: item.native ? `${item.name}, native teachers` : item.name,
  session_amount: item.session_amount,
  time_amount: item.time_amount,
  base_time: item.base_time,
  price: item.price,
  original_price: item.initial_price.original_price * DONG_PER_DOLLAR,
  discount: item.discount,
  currency: item.currency,
  initial_price: item.initial_price,
  tags: item.trial ? [PackageTag.TRIAL_PACKAGE] : item.is_recommended ? [PackageTag.RECOMMENDED] : [],
  gift_packages: item.time_amount >= 3 && !item.trial ? [{ name: 'Group talk for as long as your course lasts' }] : [],
});

const method = (payment_method: PaymentMethodInfo['payment_method'], name: string, icon: string, status = 1) => ({
  payment_method,
  name,
  icon: `/images/payment/${icon}.svg`,
  status,
});

/** The first two are the ones that a trial lesson offers; both open the payment page. */
export const PAYMENT_METHODS: PaymentMethodInfo[] = [
  method(PaymentMethodType.STRIPE_CARD, 'Credit card', 'card'),
  method(PaymentMethodType.STRIPE_WALLET, 'Mobile wallet', 'wallet'),
  method(PaymentMethodType.BANK_TRANSFER, 'Bank transfer', 'bank'),
  method(PaymentMethodType.INSTALLMENT, 'Installments', 'installments', 2),
];

/** Percent off by code. */
export const VOUCHERS: Record<string, { percent: number; expired?: boolean }> = {
  WELCOME: { percent: 10 },
  TAVO20: { percent: 20 },
  SUMMER: { percent: 30, expired: true },
};
