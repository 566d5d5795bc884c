import { TutorialFlow, UserLevel, UserTempLevel } from '../../src/core/model/enums.ts';
import { nextCourse } from '../library/courses.ts';
import { TEST_TOPIC_ID } from '../library/library.ts';
import { ownCourse, topicsBeforeTest } from '../views/ownCourse.ts';
import { lessonOn } from '../views/topicButtons.ts';
import type { Learner, Lesson } from './learner.ts';
import { raiseLevel } from './ratings.ts';
import { blocksChanged } from './world.ts';
import type { World } from './world.ts';

const AFTER_TRIAL: Record<number, TutorialFlow> = {
  [TutorialFlow.GETTING_STARTED_GLOBAL]: TutorialFlow.TRIAL_GLOBAL,
  [TutorialFlow.GETTING_STARTED_VN]: TutorialFlow.TRIAL_VIETNAM,
};
const ESTIMATED: Record<number, number> = {
  [UserTempLevel.BASIC]: UserLevel.BEGINNER,
  [UserTempLevel.MEDIUM]: UserLevel.PREINTERMEDIATE,
  [UserTempLevel.ADVANCED]: UserLevel.INTERMEDIATE,
};

/**
 * Enters a lesson that was held into the learner's history, with what follows from it: the first lesson gives a level
 * and ends the getting-started path; the last topic of a course leads to the next level, and so does the test for
 * those who want to skip its rest.
 */
export function finishLesson(world: World, learner: Learner, lesson: Omit<Lesson, 'id'>): Lesson {
  const { record } = learner;
  const held = { ...lesson, id: world.newId() };
  learner.lessons.unshift(held);
  learner.trialPlan = undefined;
  record.room_talk_count += 1;
  record.tutorial_flow = AFTER_TRIAL[record.tutorial_flow] ?? record.tutorial_flow;
  if (record.level === UserLevel.TEST) {
    record.level = ESTIMATED[record.temp_level ?? UserTempLevel.BASIC] ?? UserLevel.BEGINNER;
  } else if (!held.isBrokenOff) {
    const course = ownCourse(learner);
    const finished = course?.topics.every(({ id }) => lessonOn(learner, { id }));
    const skipped = held.topicId === TEST_TOPIC_ID && topicsBeforeTest(learner) === 0;
    const next = (finished || skipped) && course ? nextCourse(course) : undefined;
    if (next?.type === 1) raiseLevel(world, learner, held.moderatorId, next.level);
  }
  blocksChanged(world, record.id);
  return held;
}
