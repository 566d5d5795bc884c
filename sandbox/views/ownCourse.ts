import { courseOfLevel, nextCourse } from '../library/courses.ts';
import type { Course } from '../library/courses.ts';
import { courseLevel } from '../library/library.ts';
import type { Learner } from '../world/learner.ts';
import { lessonOn } from './topicButtons.ts';

export const ownCourse = ({ record }: Learner): Course | undefined => courseOfLevel(courseLevel(record.level));

/** How many topics of the course lie behind the learner, without a gap. */
export function stepOf(learner: Learner, { topics }: Course): number {
  const open = topics.findIndex((topic) => !lessonOn(learner, topic));
  return open < 0 ? topics.length : open;
}

/**
 * How many topics the learner has to study before the test for the next level: it can be taken from the middle of the
 * course on. Undefined where no next level is open.
 */
export function topicsBeforeTest(learner: Learner): number | undefined {
  const course = ownCourse(learner);
  if (!course || !nextCourse(course)) return undefined;
  return Math.max(0, Math.ceil(course.topics.length / 2) - stepOf(learner, course));
}
