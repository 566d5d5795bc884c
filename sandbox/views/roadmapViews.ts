import type { RoadmapCourse, RoadmapInfo, RoadmapTopic } from '../../src/core/model/records.ts';
import { COURSES } from '../library/courses.ts';
import type { Course } from '../library/courses.ts';
import { courseLevel, entryOf, TEST_TOPIC_ID, topicById } from '../library/library.ts';
import type { Topic } from '../library/library.ts';
import { activeBookings } from '../world/bookingState.ts';
import type { Learner } from '../world/learner.ts';
import { registration } from './bookingViews.ts';
import { favourite } from './favourite.ts';
import { nextRoadmap } from './levelViews.ts';
import { ownCourse, stepOf, topicsBeforeTest } from './ownCourse.ts';
import { lessonOn, quizInfo, topicButtons } from './topicButtons.ts';
import { picture, sized, topicItem } from './topicViews.ts';

const TOPICS_A_STAGE = 4;
const STAGE_NAMES = ['Getting going', 'Getting better', 'Getting bold', 'Getting heard'];

function roadmapTopic(learner: Learner, course: Course, topic: Topic, at: number): RoadmapTopic {
  const lesson = lessonOn(learner, topic);
  const quiz = quizInfo(learner, topic);
  const tooHigh = course.level > courseLevel(learner.record.level);
  return {
    topic_id: topic.id,
    topic_hashtag_id: entryOf(topic),
    stage: Math.floor(at / TOPICS_A_STAGE) + 1,
    title: topic.title,
    thumb: sized('topics', topic.id),
    image: picture('topics', topic.id),
    square_image: picture('topic-squares', topic.id),
    // No button at all tells the app that the topic is locked.
    dropdown_buttons: tooHigh ? [] : topicButtons(learner, topic, true),
    topic_schedule_registrations: activeBookings(learner)
      .filter(({ topicId }) => topicId === topic.id)
      .map(registration),
    ...(lesson && {
      room_id: lesson.roomId,
      room_info: {
        moderator_id: lesson.moderatorId,
        moderator_relation_status: favourite(learner, lesson.moderatorId),
      },
    }),
    ...(quiz && { quiz_status: quiz.quiz_status, quiz_id: quiz.quiz_id }),
  };
}

export function roadmap(learner: Learner, course: Course): RoadmapInfo {
  const { topics } = course;
  const test = topicById(TEST_TOPIC_ID);
  const done = (topic: Topic) => lessonOn(learner, topic) !== undefined;
  const stages = Array.from({ length: Math.ceil(topics.length / TOPICS_A_STAGE) }, (_, at) => {
    const first = at * TOPICS_A_STAGE;
    const own = topics.slice(first, first + TOPICS_A_STAGE);
    return {
      stage: at + 1,
      name: STAGE_NAMES[at] ?? `Stage ${at + 1}`,
      objective_completed_count: own.filter(done).length,
      learning_objectives: own.map((topic, index) => ({
        content: topic.objective,
        status: done(topic) ? 2 : 1,
        topic_index: first + index,
      })),
    };
  });
  return {
    id: course.id,
    roadmap_id: course.id,
    title: course.title,
    hashtag_id: topics[0]?.hashtagId ?? 1,
    current_step: stepOf(learner, course),
    stages,
    topics: topics.map((topic, at) => roadmapTopic(learner, course, topic, at)),
    ...(test &&
      course === ownCourse(learner) &&
      topicsBeforeTest(learner) === 0 && {
        skip_level_info: {
          topic: topicItem(learner, test),
          topic_id: test.id,
          topic_hashtag_id: entryOf(test),
          hashtag_id: test.hashtagId,
          roadmap_id: course.id,
        },
      }),
    ...(course.type === 1 && { next_roadmap: nextRoadmap(course) }),
  };
}

export const courseList = (learner: Learner, level: number | undefined): RoadmapCourse[] =>
  COURSES.filter((course) => level === undefined || course.level === level).map((course) => ({
    id: course.id,
    title: course.title,
    image: picture('courses', course.id),
    user_level: course.level,
    topic_count: course.topics.length,
    ...(course === ownCourse(learner) && { topic_current: stepOf(learner, course) }),
    type: course.type,
  }));
