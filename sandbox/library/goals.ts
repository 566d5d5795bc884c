/*
 * Turns one table of wishes per speaking level into numbered goals. GOALS joins the goals of all
 * three levels, while goalsOf builds the list for one learner and takes BASIC for null, undefined
 * or any other value. Both go through the same numbering, so an id from goalsOf is also found in
 * GOALS.
 */
import { UserTempLevel } from '../../src/core/model/enums.ts';
import type { Goal } from '../../src/core/model/records.ts';

const { BASIC, MEDIUM, ADVANCED } = UserTempLevel;

/** What learners want English for, by how well they speak; `code` names the same wish at every level. */
const ENTRIES: Record<UserTempLevel, [code: string, title: string, description: string][]> = {
  [BASIC]: [
    ['work', 'My job', 'Greet guests, answer the phone, understand what to do'],
    ['travel', 'Travel', 'Find your way anywhere'],
    ['friends', 'Making friends', 'Say who you are and ask back'],
    ['family', 'My children', 'Learn together with your family'],
    ['fun', 'Just for fun', 'Songs, games and easy stories'],
  ],
  [MEDIUM]: [
    ['work', 'My job', 'Meetings, mails and phone calls'],
    ['travel', 'Travel', 'Talk with people instead of pointing at things'],
    ['friends', 'Making friends', 'Easy talk with people from everywhere'],
    ['exam', 'An exam', 'Speak with confidence when it counts'],
    ['family', 'My children', 'Help with homework and read aloud'],
    ['fun', 'Just for fun', 'Films, songs and games'],
  ],
  [ADVANCED]: [
    ['work', 'My career', 'Lead, present and persuade'],
    ['exam', 'An exam', 'The last points are the hardest'],
    ['abroad', 'Life abroad', 'Study, rent and laugh in another country'],
    ['friends', 'Real conversations', 'Jokes, opinions and everything between the lines'],
  ],
};

/**
 * The id comes from the level and the place in the list: the third entry of a level gets level *
 * 100 + 3. An entry put in between renumbers those after it, so new ones belong at the end of
 * their level.
 */
const goals = (level: UserTempLevel): Goal[] =>
  ENTRIES[level].map(([code, title, description], at) => ({
    id: level * 100 + at + 1,
    code,
    title,
    description,
    icon: `/images/goals/${code}.svg`,
  }));

/**
 * flatMap also hands over the index, which goals ignores; a second parameter added to goals would
 * receive it here.
 */
export const GOALS: Goal[] = [BASIC, MEDIUM, ADVANCED].flatMap(goals);

/** What a learner of this level can choose from. */
export const goalsOf = (level: number | null | undefined): Goal[] =>
  goals(level === MEDIUM || level === ADVANCED ? level : BASIC);
