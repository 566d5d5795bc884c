/*
 * Holds the table of packages on sale and turns its rows into priced, worded records. Each row
 * goes through `plan`, which works out the total price, the name and the flags once, when the
 * module loads. Amounts stay in dollars and texts in three languages until a caller names a
 * currency or a language. `infoOf` then fixes the prices and notes the texts in English, and
 * `inLanguage` later finds the row again by its id to swap in other texts.
 */
import { PackageTag } from '../../src/core/model/enums.ts';
import type { PackageInfo } from '../../src/core/model/records.ts';
import type { Language, Words } from '../http/languageOf.ts';
import type { Whole } from './Whole.ts';

/** Learners from abroad pay in dollars, all others in dong. */
export type Currency = 'USD' | 'VND';

/** A package with its prices in dollars. */
export interface Plan {
  id: number;
  /**
   * Set from the id range in `plan`; it adds the words on native teachers to the name.
   */
  native: boolean;
  name: Words;
  months: number;
  sessions: number;
  /**
   * The total for all sessions with the discount taken off, so it must not be reduced again.
   */
  price: number;
  /** Per cent, off the price already. */
  discount: number;
  /**
   * Keys of `TAGS`; only `popular` has an effect in this module, through `isRecommended`.
   */
  tags: (keyof typeof TAGS)[];
  isRecommended: boolean;
  isTrial: boolean;
}

export const TAGS = {
  popular: {
    name: { en: 'Most popular', vi: 'Được chọn nhiều', th: 'ยอดนิยม' },
    background_color: '#B45309',
    text_color: '#FFFFFF',
  },
  saver: {
    name: { en: 'Best price', vi: 'Giá tốt nhất', th: 'ราคาดีที่สุด' },
    background_color: '#1F5FD0',
    text_color: '#FFFFFF',
  },
  fresh: { name: { en: 'New', vi: 'Mới', th: 'ใหม่' }, background_color: '#FFE7A8', text_color: '#5A3B00' },
  trial: {
    name: { en: 'Trial Package', vi: 'Gói học thử', th: 'แพ็กเกจทดลอง' },
    background_color: '#276749',
    text_color: '#FFFFFF',
  },
};

const TRIAL: Words = { en: 'Trial session', vi: 'Buổi học thử', th: 'คาบทดลอง' };
const GIFT: Words = { en: 'Welcome gift', vi: 'Quà chào mừng', th: 'ของขวัญต้อนรับ' };
/**
 * Joined directly to the end of a name, so each text brings its own separator: a comma, or just a
 * space in Thai.
 */
const WITH_NATIVES: Words = { en: ', native teachers', vi: ', giáo viên bản ngữ', th: ' ครูเจ้าของภาษา' };
const GROUP_TALK: Words = {
  en: 'Group talk for as long as your course lasts',
  vi: 'Luyện nói nhóm trong suốt khóa học',
  th: 'คุยเป็นกลุ่มได้ตลอดคอร์ส',
};

/**
 * Only the English text needs this: 1 gives "1 month", 3 gives "3 months".
 */
const counted = (count: number, one: string) => `${count} ${one}${count === 1 ? '' : 's'}`;

const lengthOf = (months: number, sessions: number): Words => ({
  en: `${counted(months, 'month')}, ${counted(sessions, 'session')}`,
  vi: `${months} tháng, ${sessions} buổi`,
  th: `${months} เดือน ${sessions} คาบ`,
});

function plan(
  id: number,
  months: number,
  sessions: number,
  perSession: number,
  discount = 0,
  tags: (keyof typeof TAGS)[] = [],
): Plan {
  // From 11 with Filipino teachers, from 21 with native ones, and from 31 what newcomers begin with.
  const native = id > 20 && id < 30;
  // The id alone decides this, so a new row needs a number in the right range. A trial row is
  // named `TRIAL` instead of by its length; row 32 then replaces that name with `GIFT`.
  const isTrial = id > 30;
  return {
    id,
    native,
    name: isTrial ? TRIAL : lengthOf(months, sessions),
    months,
    sessions,
    price: sessions * perSession,
    discount,
    tags,
    isRecommended: tags.includes('popular'),
    isTrial,
  };
}

/** Number, months, sessions, dollars for each of these, per cent off, tags. */
const PLANS: Plan[] = [
  plan(11, 1, 12, 5),
  plan(12, 3, 40, 4, 20, ['popular']),
  plan(13, 6, 90, 3, 25, ['saver', 'fresh']),
  plan(14, 12, 150, 2.8, 30),
  plan(15, 1, 30, 4),
  plan(16, 3, 90, 3.2, 20, ['popular']),
  plan(17, 6, 180, 2.6, 35, ['saver']),
  plan(18, 12, 40, 4.5, 10),
  plan(19, 12, 100, 3.4, 15, ['fresh']),
  plan(21, 1, 12, 10),
  plan(22, 3, 40, 8, 20, ['popular']),
  plan(23, 6, 90, 7, 25, ['saver']),
  plan(31, 1, 1, 5, 50, ['trial']),
  { ...plan(32, 1, 5, 0), name: GIFT },
];

/**
 * These three ids must stay in step with the rows of `PLANS`.
 */
export const TRIAL_PLAN_ID = 31;
export const STANDARD_PLAN_ID = 11;
export const POPULAR_PLAN_ID = 12;
/**
 * Gives undefined for an id that has no row, which callers have to handle.
 */
export const planById = (id: number) => PLANS.find((item) => item.id === id);

const DONG_PER_DOLLAR = 25_000;

/**
 * The discount is already in `price`, so the original price is found by dividing: package 12 costs
 * 40 × 4 = 160 dollars at 20 per cent off, and 160 / 0.8 = 200. Sessions must be above 0 and the
 * discount below 100, or the divisions break down.
 */
export function pricesOf({ price, sessions, discount }: Plan, currency: Currency) {
  // Dong are rounded to whole numbers, dollars to cents. Rounding comes last, after any division,
  // so no rounded amount is used to work out another.
  const inCurrency = (dollars: number) =>
    currency === 'VND' ? Math.round(dollars * DONG_PER_DOLLAR) : Math.round(dollars * 100) / 100;
  return {
    price: inCurrency(price),
    session_price: inCurrency(price / sessions),
    original_price: inCurrency(price / (1 - discount / 100)),
  };
}

/**
 * Group talk comes with courses of three months or more; shorter ones get an empty list.
 */
const textsOf = (item: Plan, language: Language) => ({
  name: item.name[language] + (item.native ? WITH_NATIVES[language] : ''),
  gift_packages: item.months >= 3 ? [{ name: GROUP_TALK[language] }] : [],
});

/** A package as it was bought: noted in English, it is read in any language. */
export function inLanguage(info: PackageInfo, language: Language): PackageInfo {
  const item = planById(info.id);
  // The texts are spread last so that they replace the stored ones, while price and currency stay
  // as they were at the purchase. If the id has no row any more, the record comes back unchanged.
  return item ? { ...info, ...textsOf(item, language) } : info;
}

/**
 * The trial check comes first in `tags`, so a trial package is never marked as recommended, even
 * if its row were tagged `popular`.
 */
export function infoOf(item: Plan, currency: Currency): Whole<PackageInfo> {
  const prices = pricesOf(item, currency);
  return {
    id: item.id,
    ...textsOf(item, 'en'),
    session_amount: item.sessions,
    time_amount: item.months,
    base_time: 'month',
    price: prices.price,
    original_price: prices.original_price,
    discount: item.discount,
    currency,
    initial_price: prices,
    tags: item.isTrial ? [PackageTag.TRIAL_PACKAGE] : item.isRecommended ? [PackageTag.RECOMMENDED] : [],
  };
}
