/*
 * Turns the text tables about Minh's acquaintances into learners, friendships, written talks and
 * online states. The tables are parsed once, when the module loads, into ALL; the functions derive
 * their results from it and from the moment passed as now. Variety comes from arithmetic on an
 * entry's position instead of chance, so the same tables and the same now give the same people.
 * circleTalks finds friends among the accounts, so the learners must be in there before it runs.
 */
import { TutorialFlow } from '../../src/core/model/enums.ts';
import { courseLevel, isFree, TOPICS } from '../library/library.ts';
import { knownTeacher } from '../library/teachers.ts';
import type { Accounts } from './accounts.ts';
import { directChannel } from './chats.ts';
import type { Channel } from './chats.ts';
import { ASKED, ASKING, FRIENDS, LAST_WORDS } from './circleTexts.ts';
import type { Friendship } from './friendships.ts';
import type { Learner, Lesson } from './learner.ts';
import { newLearner } from './newLearner.ts';
import type { Presence } from './presence.ts';
import { DAY_SECONDS } from './spans.ts';
import { senderOf, withTalk } from './writtenTalk.ts';

const MINH = 1004;
const UNITS: Record<string, number> = { m: 60, h: 60 * 60, d: DAY_SECONDS };

/** Reads "25m", "3h" or "12d" as seconds. What is days ago was not all at the same time of day. */
function spanOf(text: string, at: number): number {
  // "25m" becomes 25 * 60 = 1500 seconds. An unknown unit counts as 0.
  const span = parseInt(text, 10) * (UNITS[text.at(-1) ?? ''] ?? 0);
  // A day or more is lengthened by less than a quarter of a day, depending on the position alone;
  // shorter spans stay exact.
  return span < DAY_SECONDS ? span : span + ((at * 4271) % (DAY_SECONDS / 4));
}

interface Acquaintance {
  id: number;
  name: string;
  country: string;
  /** Told to nobody when absent. */
  level: number | undefined;
  gender: number;
  ago: number;
  marks: string;
  bio: string;
  relation: 'friend' | 'asking' | 'asked';
}

/**
 * Each position takes two numbers, the even one for a woman and the odd one for a man: a woman at
 * position 0 gets 1200, a man at position 1 gets 1203. A line put in between moves the ids after
 * it, and the picture paths with them.
 */
const FIRST_ID = 1200;

/**
 * The position runs on through all three tables, so the order of the keys here decides ids too.
 */
const ALL: Acquaintance[] = Object.entries({ friend: FRIENDS, asking: ASKING, asked: ASKED })
  .flatMap(([relation, text]) =>
    text
      .trim()
      .split('\n')
      .map((line) => ({ relation, line })),
  )
  .map(({ relation, line }, at) => {
    const [name = '', country = '', level = '', sex, ago = '', marks = '', bio = ''] = line
      .split('|')
      .map((cell) => cell.trim());
    // Whatever is not exactly "w", even a missing cell, counts as a man.
    const gender = sex === 'w' ? 1 : 0;
    return {
      // Their pictures are drawn by the number alone: the even ones are women.
      id: FIRST_ID + at * 2 + (1 - gender),
      name,
      country,
      level: level === '-' ? undefined : Number(level),
      gender,
      ago: spanOf(ago, at),
      marks,
      bio,
      relation: relation as Acquaintance['relation'],
    };
  });

/** Up to four lessons on topics of no course. */
function lessonsOf({ id, level = 0 }: Acquaintance, at: number, now: number): Lesson[] {
  const topics = TOPICS.filter((topic) => isFree(topic) && topic.level === courseLevel(level));
  // The remainder is both where to start and how many to take: position 7 takes the topics at 2
  // and 3, position 5 takes none.
  return topics.slice(at % 5, (at % 5) + (at % 5)).map((topic, index) => {
    // Lessons lie four days apart, the latest first. Position 7 with index 1 left 4 + 0 + 1 = 5
    // days and 4900 seconds ago.
    const leftAt = now - (index * 4 + (at % 7) + 1) * DAY_SECONDS - at * 700;
    // Index 2 of learner 1203 gives 120302. There are at most four lessons, so the numbers of two
    // learners cannot meet.
    const number = id * 100 + index;
    const moderatorId = knownTeacher(at + index * 5);
    return { id: number, roomId: `room-${number}`, topicId: topic.id, moderatorId, joinedAt: leftAt - 1490, leftAt };
  });
}

/** Minh's friends, and those who want to be his or whom he has asked. They never sign in. */
export const circle = (now: number): Learner[] =>
  ALL.map((entry, at) => {
    const { id, name, country, level, gender, marks, bio } = entry;
    const flow = country === 'VN' ? TutorialFlow.MAIN_VIETNAM : TutorialFlow.MAIN_GLOBAL;
    const avatar = marks.includes('faceless') ? null : `/images/learners/${id}.svg`;
    // An untold level is left out as a key instead of being passed on as undefined.
    const known = { name, bio, gender, nationality: country, avatar, ...(level !== undefined && { level }) };
    const person = newLearner(id, flow, country, { password: undefined, phone: undefined }, known);
    person.hidesLevel = level === undefined;
    person.lessons = lessonsOf(entry, at, now);
    // The count is taken from the lessons just made, so it has to follow them.
    person.record.room_talk_count = person.lessons.length;
    return person;
  });

/** How all these people stand to Minh and, so that nobody has only one friend, to each other. */
export const circleFriendships = (now: number): Friendship[] =>
  ALL.flatMap(({ id, relation, ago }, index): Friendship[] => {
    const at = now - ago;
    // Each person is linked to the next one to five entries, as far as there are any: index 0 to
    // one, index 3 to 21 % 5 + 1 = 2. Looking only forward keeps a pair from being made twice.
    const others = ALL.slice(index + 1, index + 2 + ((index * 7) % 5)).map((other): Friendship => ({
      from: id,
      to: other.id,
      state: 'friends',
      at: at - 40 * DAY_SECONDS,
    }));
    // The direction tells who asked: from is the one who did, so only the asking ones point to
    // Minh.
    if (relation === 'asking') return [{ from: id, to: MINH, state: 'asked', at }, ...others];
    return [{ from: MINH, to: id, state: relation === 'friend' ? 'friends' : 'asked', at }, ...others];
  });

export function circleTalks({ learners }: Accounts, now: number): Channel[] {
  const people = [...learners.values()];
  const minh = learners.get(MINH);
  return LAST_WORDS.trim()
    .split('\n')
    .flatMap((line, place) => {
      const [name, ago = '', ...texts] = line.split('|').map((cell) => cell.trim());
      const friend = people.find(({ record }) => record.name === name);
      // Without Minh, or with a name that no learner has, the line gives no channel.
      if (!minh || !friend) return [];
      // An empty last cell is no message, so it does not shift the times below.
      const said = texts.filter(Boolean);
      // The friend speaks first, then they take turns 95 seconds apart. Of three texts the first
      // is 190 seconds older than the last, which falls exactly on the span in the line.
      const lines = said.map((text, at) => ({
        sender: senderOf(at % 2 === 0 ? friend : minh),
        at: now - spanOf(ago, place) - (said.length - 1 - at) * 95,
        text,
      }));
      return withTalk(directChannel(MINH, friend.record.id), lines);
    });
}

export function enterCircle(presence: Presence): void {
  // Everybody gets a state, also those who are not online.
  for (const { id, marks } of ALL) presence.say(id, marks.includes('online'));
}
