/*
 * Keeps the rewards for bringing a friend, by country and in three languages, and reduces them to
 * plain strings in one language. `referralPolicies` goes through the whole table on each call and
 * returns new objects, leaving the table as it is. Countries and the order of their rewards are
 * kept, and the key "B4" is passed on like the others, so choosing an entry and falling back to
 * "B4" is left to the caller.
 */
import type { Language, Words } from '../http/languageOf.ts';

interface Reward {
  /** What the friend does. */
  content: Words;
  /**
   * What the learner gets in return, sometimes together with the friend.
   */
  description: Words;
}

/**
 * Builds a reward from two numbers: `forMonths(3, 5)` reads "Your friend buys a 3-month course"
 * and "You get 5 extra sessions." The English text has a fixed plural, so `sessions` should be 2
 * or more.
 */
const forMonths = (months: number, sessions: number): Reward => ({
  content: {
    en: `Your friend buys a ${months}-month course`,
    vi: `Bạn của bạn mua khóa học ${months} tháng`,
    th: `เพื่อนของคุณซื้อคอร์ส ${months} เดือน`,
  },
  description: {
    en: `You get ${sessions} extra sessions.`,
    vi: `Bạn được tặng thêm ${sessions} buổi học.`,
    th: `คุณได้คาบเรียนเพิ่ม ${sessions} คาบ`,
  },
});

/** What a learner gets for a friend who buys a course; "B4" is everywhere else. */
const REFERRAL_POLICIES: Record<string, Reward[]> = {
  VN: [forMonths(1, 2), forMonths(3, 5), forMonths(6, 10)],
  TH: [
    {
      content: {
        en: 'Your friend buys the first course',
        vi: 'Bạn của bạn mua khóa học đầu tiên',
        th: 'เพื่อนของคุณซื้อคอร์สแรก',
      },
      description: {
        en: 'You both get 3 extra sessions.',
        vi: 'Cả hai được tặng thêm 3 buổi học.',
        th: 'ได้คาบเรียนเพิ่มคนละ 3 คาบ',
      },
    },
    {
      content: {
        en: 'Your friend stays for half a year',
        vi: 'Bạn của bạn học được nửa năm',
        th: 'เพื่อนของคุณเรียนครบครึ่งปี',
      },
      description: {
        en: 'You get a month of group talk.',
        vi: 'Bạn được tặng một tháng luyện nói nhóm.',
        th: 'คุณได้คุยเป็นกลุ่มฟรีหนึ่งเดือน',
      },
    },
  ],
  B4: [
    {
      content: {
        en: 'Your friend buys any course',
        vi: 'Bạn của bạn mua một khóa học bất kỳ',
        th: 'เพื่อนของคุณซื้อคอร์สใดก็ได้',
      },
      description: {
        en: 'You get 15 % off your next one.',
        vi: 'Bạn được giảm 15 % cho khóa học tiếp theo.',
        th: 'คุณได้ส่วนลด 15 % สำหรับคอร์สถัดไป',
      },
    },
  ],
};

/** By country, as the app reads them. */
export const referralPolicies = (language: Language) =>
  Object.fromEntries(
    Object.entries(REFERRAL_POLICIES).map(([country, rewards]) => [
      country,
      rewards.map(({ content, description }) => ({ content: content[language], description: description[language] })),
    ]),
  );
