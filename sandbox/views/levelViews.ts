import { UserLevel } from '../../src/core/model/enums.ts';
import type { LevelRoadmap, NextRoadmap } from '../../src/core/model/records.ts';
import { COURSES, nextCourse, NOT_OPEN_YET } from '../library/courses.ts';
import type { Course } from '../library/courses.ts';
import { levelName } from '../world/levels.ts';
import { picture } from './topicViews.ts';

const objectivesOf = ({ topics }: Course) => topics.slice(0, 4).map(({ objective }) => objective);

/** Where a course leads; without an id as long as that is not open yet. */
export function nextRoadmap(course: Course): NextRoadmap {
  const next = nextCourse(course);
  const { level, title: name, objectives } = next ? { ...next, objectives: objectivesOf(next) } : NOT_OPEN_YET;
  return { ...(next && { roadmap_id: next.id }), level, name, objectives, image: picture('levels', level) };
}

const TOOLTIPS: Record<number, string> = {
  [UserLevel.INTERMEDIATE]: 'From here on you can work in English',
};
const MOST_STARS = 5;

/** The road to fluent English, with its last station still closed. */
export function levelRoadmaps(): LevelRoadmap[] {
  const open = COURSES.filter(({ type }) => type === 1).map((course) => ({
    level: course.level,
    objectives: objectivesOf(course),
    status: 2,
  }));
  const { level: last, objectives } = NOT_OPEN_YET;
  return [...open, { level: last, objectives, status: 1 }].map(({ level, ...more }, at, all) => ({
    level,
    name: levelName(level),
    short_name: `Level ${at + 1}`,
    star: Math.ceil(((at + 1) * MOST_STARS) / all.length),
    image: picture('levels', level),
    animation: picture('moving-levels', level),
    ...(TOOLTIPS[level] && { tooltip: TOOLTIPS[level] }),
    ...more,
  }));
}
