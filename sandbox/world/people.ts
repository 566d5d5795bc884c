/*
 * Makes the other learners from a small text table, each with a profile and a few past lessons,
 * plus one account that signs in socially. A person's row decides everything that varies: id,
 * presence, teachers and how long ago the lessons were. `enterOthers` and `otherPeople` both count
 * the same rows from `FIRST_ID`, so presence is reported under the ids that the learners get.
 */
import { TutorialFlow, UserLevel } from '../../src/core/model/enums.ts';
import { topicsOfLevel } from '../library/library.ts';
import { knownTeacher } from '../library/teachers.ts';
import type { Learner } from './learner.ts';
import { newLearner } from './newLearner.ts';
import type { Presence } from './presence.ts';

/** name | country | level | bio */
const TEXTS = `
Mai | VN | ${UserLevel.PREINTERMEDIATE} | Nurse in Da Nang. I practise after the night shift.
Aroon | TH | ${UserLevel.ELEMENTARY} | Cook, father of two, slow but steady.
Yuki | JP | ${UserLevel.INTERMEDIATE} | I translate manuals and dream of novels.
Putri | ID | ${UserLevel.ELEMENTARY} | Marine biology student. Ask me about turtles.
Tuan | VN | ${UserLevel.BEGINNER} | Farmer near Da Lat. Strawberries are my business.
Min-ji | KR | ${UserLevel.PREINTERMEDIATE} | I love debates and spicy food.
Siti | MY | ${UserLevel.INTERMEDIATE} | Teacher on weekdays, learner in the evening.
Khanh | VN | ${UserLevel.ELEMENTARY} | First year at university, first year of speaking.
Somsak | TH | ${UserLevel.PREINTERMEDIATE} | Taxi driver. I collect jokes from my guests.
Ngoc | VN | ${UserLevel.INTERMEDIATE} | Architect. I draw better than I talk.
Ayaka | JP | ${UserLevel.ELEMENTARY} | Two cats, one piano and a big plan to travel.
Daniel | PL | ${UserLevel.PREINTERMEDIATE} | I moved to Hanoi for the coffee.`;

/**
 * Ids follow the order of the rows, here 1101 to 1112. Putting a row in the middle shifts the ids
 * and avatar paths of all the people after it.
 */
const FIRST_ID = 1101;

/** Two of three are there. */
export function enterOthers(presence: Presence): void {
  // The second row of every three is reported as absent: 1102, 1105, 1108 and 1111.
  TEXTS.trim()
    .split('\n')
    .forEach((_line, at) => presence.say(FIRST_ID + at, at % 3 !== 1));
}

/** Everybody has talked about this one: there are recordings of strangers and of friends. */
const POPULAR_TOPIC_ID = 33;

/** Other learners, whom one meets in lists, friend requests and group rooms. They never sign in. */
export const otherPeople = (now: number): Learner[] =>
  TEXTS.trim()
    .split('\n')
    .map((line, at) => {
      // The bar separates the cells, so a bio can't contain one: the text after it would be lost.
      const [name = '', country = '', level, bio = ''] = line.split('|').map((cell) => cell.trim());
      const id = FIRST_ID + at;
      const flow = country === 'VN' ? TutorialFlow.MAIN_VIETNAM : TutorialFlow.MAIN_GLOBAL;
      // Without password, phone, social identity or email, `isPlayed` holds for these people, and
      // the service may act for them.
      const person = newLearner(
        id,
        flow,
        country,
        { password: undefined, phone: undefined },
        {
          name,
          bio,
          nationality: country,
          level: Number(level),
          avatar: `/images/learners/${id}.svg`,
        },
      );
      const ownTopics = topicsOfLevel(Number(level)).slice(0, 4);
      // The set keeps the popular topic from appearing twice when it is among the person's own, so
      // there are at most five lessons.
      const studied = new Set(ownTopics.map((topic) => topic.id)).add(POPULAR_TOPIC_ID);
      person.lessons = [...studied].map((topicId, index) => {
        // `now` is in Unix seconds. The first person's lessons ended 1, 4, 7, 10 and 13 days ago,
        // the second's 2, 5, 8 and so on, which keeps each list newest first.
        const leftAt = now - (index * 3 + at + 1) * 24 * 60 * 60;
        // Unique across people as long as nobody has more than 100 lessons: the third lesson of
        // 1101 is 110102.
        const number = id * 100 + index;
        const moderatorId = knownTeacher(at + index * 3);
        // Each lesson lasted 1500 seconds, which is 25 minutes.
        return { id: number, roomId: `room-${number}`, topicId, moderatorId, joinedAt: leftAt - 1500, leftAt };
      });
      // Set only now, because the count depends on how many topics were left after duplicates fell
      // out.
      person.record.room_talk_count = person.lessons.length;
      return person;
    });

/** An account that was made by social sign-in and has no password yet: its phone number leads to creating one. */
export const socialLearner = (): Learner =>
  newLearner(
    1007,
    TutorialFlow.MAIN_VIETNAM,
    'VN',
    { password: undefined, phone: { national: '900000007' }, social: { type: 2, identity: 'trang' } },
    {
      name: 'Trang',
      phone: '0900000007',
      nationality: 'VN',
      level: UserLevel.ELEMENTARY,
      audience_type: 14000,
      gender: 1,
    },
  );
