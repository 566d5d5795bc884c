/*
 * Builds the starting state of an account and works out which questions it has yet to answer. The
 * two halves depend on each other: `newLearner` leaves null or an empty list where nothing is
 * known, and `missingInformation` takes those values as unanswered. What a caller passes as
 * `known` replaces the defaults and so shortens the list of questions.
 */
import {
  DefaultTab,
  FeatureFlagCreateCommunityRoom,
  TutorialFlow,
  UserInformationRequire,
  UserLevel,
} from '../../src/core/model/enums.ts';
import type { MissingInformation, UserRecord } from '../../src/core/model/records.ts';
import type { Learner } from './learner.ts';

const GLOBAL: readonly number[] = [
  TutorialFlow.TRIAL_GLOBAL,
  TutorialFlow.MAIN_GLOBAL,
  TutorialFlow.GETTING_STARTED_GLOBAL,
];

/**
 * Goes by the tutorial flow alone; country and nationality play no part.
 */
export const isGlobal = ({ record }: Learner) => GLOBAL.includes(record.tutorial_flow);

/** What the new-learner steps still have to ask. */
export function missingInformation(learner: Learner): MissingInformation {
  const { record } = learner;
  const missing: MissingInformation = [];
  // An empty name counts as missing too, whereas the null checks below accept 0 or an empty string
  // as an answer.
  if (!record.name) missing.push(UserInformationRequire.NAME);
  // Learners in a global flow are never asked this. A new account with nothing known is therefore
  // missing four answers there and five elsewhere.
  if (!isGlobal(learner) && record.audience_type === null) missing.push(UserInformationRequire.AUDIENCE_TYPE);
  if (record.temp_level === null) missing.push(UserInformationRequire.TEMP_LEVEL);
  // `country` doesn't stand in for this: an account created with a country is still asked.
  if (record.nationality === null) missing.push(UserInformationRequire.NATIONALITY);
  if (record.preference_hashtags.length === 0) missing.push(UserInformationRequire.PREFERENCE_HASHTAGS);
  return missing;
}

/**
 * These fields lie on the learner itself, outside the record that the app sees.
 */
type SignIn = Pick<Learner, 'password' | 'phone' | 'social'>;

/** Somebody who has just signed up and told nothing yet. */
export const newLearner = (
  id: number,
  flow: TutorialFlow,
  country: string | null,
  signIn: SignIn,
  known: Partial<UserRecord> = {},
): Learner => ({
  ...signIn,
  record: {
    id,
    name: null,
    full_name: null,
    bio: null,
    avatar: null,
    phone: null,
    email: null,
    birthday: null,
    gender: null,
    country,
    nationality: null,
    level: UserLevel.TEST,
    temp_level: null,
    audience_type: null,
    preference_hashtags: [],
    tutorial_flow: flow,
    default_tab: DefaultTab.MAIN,
    default_tab_roadmap: null,
    paid_session_count: 0,
    room_talk_count: 0,
    room_listen_count: 0,
    newest_rating_score: null,
    referral_code: `TAVO${id}`,
    feature_flag_create_community_room: FeatureFlagCreateCommunityRoom.WITH_TOPIC,
    menu: [],
    ...known,
  },
  settings: { publicHistories: 2, noteIds: [], aboutStudent: '' },
  lessons: [],
  bookings: [],
  packages: [],
  purchases: [],
  quizzes: [],
  ratings: [],
  words: [],
  remembered: [],
  notes: [],
  notifications: [],
  seenNotifications: 0,
  popups: [],
  teachers: new Map(),
});
