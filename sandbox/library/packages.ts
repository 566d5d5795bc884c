/*
 * Builds the price list for an offer: groups of packages with their texts in one language and
 * their prices in one currency. packageGroups takes the groups from GROUPS, derives the currency
 * from the offer, looks up each plan by its id and lets forSale turn it into a package. The tables
 * here hold only ids and words; plans and prices are asked for anew on each call.
 */
import type { SubscriptionPackage, SubscriptionPackageGroup } from '../../src/core/model/records.ts';
import type { Language, Words } from '../http/languageOf.ts';
import { planById, pricesOf, TAGS, TRIAL_PLAN_ID } from './plans.ts';
import type { Currency, Plan } from './plans.ts';
import { NATIVE, PHILIPPINE } from './teachers.ts';

const MONTH: Words = { en: 'month', vi: 'tháng', th: 'เดือน' };
/**
 * Only English has a plural of its own here; the Vietnamese and Thai words are taken over from
 * MONTH.
 */
const MONTHS: Words = { ...MONTH, en: 'months' };

function forSale(item: Plan, currency: Currency, language: Language): SubscriptionPackage {
  // One result fills price, session_price and initial_price, so the three cannot disagree.
  const prices = pricesOf(item, currency);
  // The first case that fits sets the priority: a trial gets 200 even if it is recommended too, a
  // recommended plan 100, and the others lose a point per month, so 3 months give 47 and 12 months
  // 38.
  return {
    id: item.id,
    name: item.name[language],
    priority: item.isTrial ? 200 : item.isRecommended ? 100 : 50 - item.months,
    is_recommended: item.isRecommended,
    tags: item.tags.map((tag) => ({ ...TAGS[tag], name: TAGS[tag].name[language] })),
    session_amount: item.sessions,
    time_amount: item.months,
    // In Vietnam the app shows it as it comes, behind the number.
    base_time: currency === 'VND' ? (item.months > 1 ? MONTHS : MONTH)[language] : 'month',
    discount: item.discount,
    price: prices.price,
    session_price: prices.session_price,
    currency,
    initial_price: prices,
  };
}

interface Group {
  /**
   * Left out, it counts as false, and the group is reported with the PHILIPPINE teacher type.
   */
  native?: boolean;
  name: Words;
  description: Words;
  /** The packages by id, in sub-lists. */
  plans: number[][];
}

/**
 * Shared by all three offers, so a change here shows in each of them.
 */
const NATIVES = {
  native: true,
  name: { en: 'Native teachers', vi: 'Giáo viên bản ngữ', th: 'ครูเจ้าของภาษา' },
  description: {
    en: 'From Britain, America, Australia and beyond',
    vi: 'Từ Anh, Mỹ, Úc và nhiều nước khác',
    th: 'จากอังกฤษ อเมริกา ออสเตรเลีย และอีกหลายประเทศ',
  },
  plans: [[21, 22, 23]],
};
/**
 * Newcomers get a copy with a plan list of its own, so an id added here has to be added there as
 * well.
 */
const FILIPINOS = {
  name: { en: 'Filipino teachers', vi: 'Giáo viên Philippines', th: 'ครูฟิลิปปินส์' },
  description: {
    en: 'Friendly, clear and patient',
    vi: 'Thân thiện, rõ ràng và kiên nhẫn',
    th: 'เป็นกันเอง พูดชัด และใจเย็น',
  },
  plans: [[11, 12, 13]],
};

/**
 * With satisfies the entries are checked as groups while the exact keys are kept, which Offer is
 * made from.
 */
const GROUPS = {
  vietnam: [
    {
      name: { en: 'Regular', vi: 'Đều đặn', th: 'สม่ำเสมอ' },
      description: { en: '2 to 4 lessons a week', vi: '2 đến 4 buổi mỗi tuần', th: 'สัปดาห์ละ 2 ถึง 4 คาบ' },
      plans: [[11, 12, 13], [14]],
    },
    {
      name: { en: 'Intensive', vi: 'Cấp tốc', th: 'เข้มข้น' },
      description: { en: 'A lesson every day', vi: 'Mỗi ngày một buổi', th: 'เรียนทุกวัน' },
      plans: [[15, 16, 17]],
    },
    {
      name: { en: 'Flexible', vi: 'Linh hoạt', th: 'ยืดหยุ่น' },
      description: { en: 'A year to use them', vi: 'Dùng trong một năm', th: 'ใช้ได้ตลอดหนึ่งปี' },
      plans: [[18, 19]],
    },
    NATIVES,
  ],
  abroad: [FILIPINOS, NATIVES],
  /** Newcomers can begin with a single lesson. */
  newFromAbroad: [{ ...FILIPINOS, plans: [[TRIAL_PLAN_ID, 11, 12, 13]] }, NATIVES],
} satisfies Record<string, Group[]>;

export type Offer = keyof typeof GROUPS;

export function packageGroups(offer: Offer, language: Language): SubscriptionPackageGroup[] {
  // Any offer added under another key is priced in USD unless this line changes too.
  const currency = offer === 'vietnam' ? 'VND' : 'USD';
  // Each inner list becomes one entry of base_sessions, so [[11, 12, 13], [14]] gives two. An id
  // without a plan turns into an empty array, which flatMap drops: the package is then missing
  // without an error.
  return GROUPS[offer].map(({ native = false, name, description, plans }: Group) => ({
    moderator_original_type: native ? NATIVE : PHILIPPINE,
    name: name[language],
    description: description[language],
    base_sessions: plans.map((ids) => ({
      packages: ids.flatMap((id) => planById(id) ?? []).map((item) => forSale(item, currency, language)),
    })),
  }));
}
