/*
 * Builds the course catalogue once, when the module loads: one course for each level in
 * COURSE_LEVELS, and one extra course whose topics are picked by hashtag. The lookups all search
 * this one array and give undefined when nothing matches.
 */
import { UserLevel } from '../../src/core/model/enums.ts';
import { COURSE_LEVELS, TAGS, topicsOfLevel, topicsOfTag } from './library.ts';
import type { Topic } from './library.ts';

export interface Course {
  id: number;
  title: string;
  level: number;
  /** 2 marks the Cambridge course. */
  type: number;
  topics: Topic[];
}

/**
 * Goes with COURSE_LEVELS by position, so both lists have to grow or be reordered together.
 */
const TITLES = [
  'First words',
  'Everyday English',
  'Finding your voice',
  'Real conversations',
  'Taking a stand',
  'Speaking freely',
];

/**
 * The next course is found as id + 1, so the level courses need ids without a gap. The extra
 * course has id 9: after course 6 the search for 7 finds nothing.
 */
export const COURSES: Course[] = [
  ...COURSE_LEVELS.map((level, at) => ({
    id: at + 1,
    title: TITLES[at] ?? '',
    level,
    type: 1,
    topics: topicsOfLevel(level),
  })),
  {
    id: 9,
    title: 'Cambridge speaking practice',
    level: UserLevel.PREINTERMEDIATE,
    type: 2,
    topics: TAGS.slice(2, 6).flatMap((tag) => topicsOfTag(tag.id).slice(1, 4)),
  },
];

export const courseById = (id: number) => COURSES.find((course) => course.id === id);
/**
 * The type is checked because the Cambridge course shares PREINTERMEDIATE with a regular course.
 */
export const courseOfLevel = (level: number) => COURSES.find((course) => course.level === level && course.type === 1);
/** The course after this one, on the next level. */
export const nextCourse = ({ id }: Course) => COURSES.find((course) => course.id === id + 1);

/** The last level: everybody sees it, but its course is still being written. */
export const NOT_OPEN_YET = {
  level: UserLevel.MASTERY,
  title: 'At home in English',
  objectives: ['Joke, argue and comfort as you do at home', 'Follow every accent', 'Speak without a plan'],
};
