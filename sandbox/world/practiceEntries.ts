/*
 * Holds the fixed data from which the practice learners are made: sign-in, tutorial flow, country,
 * progress and plans. Apart from building the gifted menus there is no logic here;
 * practiceLearners.ts walks the list and turns an entry into a full learner with lessons, packages
 * and ratings. The order of the list carries no meaning there, as single learners are found by id.
 */
import { DefaultTab, TutorialFlow, UserLevel, UserTempLevel } from '../../src/core/model/enums.ts';
import type { UserRecord } from '../../src/core/model/records.ts';
import { giftedPage } from '../library/giftedCourses.ts';

/**
 * Given to each entry alike, whether it signs in by phone or by email.
 */
export const PRACTICE_PASSWORD = 'tavo-practice';

/** "Courses that were given to you": the app knows this menu by its name. */
const GIFTED = 'Khóa học được tặng';
/** The plan of the sessions that newcomers get for free. */
const GIFT = 32;

/**
 * Used sessions are meant to match the lessons, and nothing checks it: Chai has (40 - 38) + (12 -
 * 11) = 3 and has studied 3. Hoa has used 3 but studied 2, as one goes to the trial that is booked
 * for her.
 */
export interface Entry {
  /**
   * Lesson ids (id * 100 + at) and package ids (id * 10 + at) are counted from this one. 1001,
   * 1004 and 1006 are also picked out by number in practiceLearners.ts, so a changed id there
   * loses that learner's extras.
   */
  id: number;
  /**
   * An @ makes it an email address; without one it is a phone number, whose first digit is cut off
   * for the national form.
   */
  signIn: string;
  flow: TutorialFlow;
  /**
   * Also becomes the nationality, unless the record sets one.
   */
  country: string;
  /** Topics of the course that lie behind the learner. */
  studied: number;
  /** Plans with the sessions that were in them and those still left; the others went into the lessons above. */
  owns: [plan: number, sessions: number, left: number][];
  /**
   * Spread last over the values that practiceLearner works out, so a field set here wins. The
   * level also picks the course of the lessons, and counts as 0 when left out.
   */
  record: Partial<UserRecord>;
}

/** One learner for each path through the app. */
export const ENTRIES: Entry[] = [
  {
    id: 1001,
    signIn: '0900000001',
    flow: TutorialFlow.TRIAL_VIETNAM,
    country: 'VN',
    studied: 2,
    owns: [[GIFT, 5, 3]],
    record: {
      name: 'Linh',
      full_name: 'Nguyen Khanh Linh',
      bio: 'I work in a hotel and want to speak with guests without fear.',
      level: UserLevel.ELEMENTARY,
      temp_level: UserTempLevel.BASIC,
      default_tab: DefaultTab.ROADMAP_LEVEL,
      gender: 1,
      birthday: '1998-04-12',
      audience_type: 15000,
      menu: [{ name: GIFTED, children: [giftedPage('hotel')] }],
    },
  },
  {
    id: 1002,
    signIn: 'bella@tavo.example',
    flow: TutorialFlow.TRIAL_GLOBAL,
    country: 'ID',
    studied: 2,
    owns: [[GIFT, 5, 3]],
    record: {
      name: 'Bella',
      full_name: 'Bella Santoso',
      bio: 'Design student from Bandung.',
      level: UserLevel.ELEMENTARY,
      temp_level: UserTempLevel.BASIC,
      gender: 1,
      birthday: '2003-09-30',
      audience_type: 14000,
    },
  },
  {
    id: 1003,
    signIn: 'chai@tavo.example',
    flow: TutorialFlow.MAIN_GLOBAL,
    country: 'TH',
    studied: 3,
    owns: [
      [12, 40, 38],
      [21, 12, 11],
    ],
    record: {
      name: 'Chai',
      full_name: 'Chai Rattanakorn',
      bio: 'I lead a small team in Bangkok. Our customers are everywhere.',
      level: UserLevel.PREINTERMEDIATE,
      temp_level: UserTempLevel.MEDIUM,
      gender: 0,
      birthday: '1990-01-22',
      audience_type: 15000,
    },
  },
  {
    id: 1004,
    signIn: '0900000004',
    flow: TutorialFlow.MAIN_VIETNAM,
    country: 'VN',
    studied: 3,
    owns: [
      [13, 90, 88],
      [21, 12, 11],
    ],
    record: {
      name: 'Minh',
      full_name: 'Tran Quang Minh',
      bio: 'Engineer. Coffee, football and now English every morning.',
      level: UserLevel.PREINTERMEDIATE,
      temp_level: UserTempLevel.MEDIUM,
      gender: 0,
      birthday: '1994-11-03',
      audience_type: 15000,
      menu: [
        {
          name: GIFTED,
          children: ['interviews', 'emails', 'meetings'].map(giftedPage),
        },
      ],
    },
  },
  {
    id: 1005,
    signIn: 'emma@tavo.example',
    flow: TutorialFlow.GETTING_STARTED_GLOBAL,
    country: 'KR',
    studied: 2,
    owns: [[GIFT, 2, 0]],
    record: {
      name: 'Emma',
      full_name: 'Emma Seo',
      level: UserLevel.ELEMENTARY,
      temp_level: UserTempLevel.BASIC,
      gender: 1,
      birthday: '2000-06-17',
      audience_type: 14000,
    },
  },
  {
    id: 1006,
    signIn: '0900000006',
    flow: TutorialFlow.GETTING_STARTED_VN,
    country: 'VN',
    studied: 2,
    owns: [[GIFT, 3, 0]],
    record: {
      name: 'Hoa',
      full_name: 'Le Thi Hoa',
      level: UserLevel.BEGINNER,
      temp_level: UserTempLevel.BASIC,
      gender: 1,
      birthday: '1996-02-08',
      audience_type: 10000,
    },
  },
];
