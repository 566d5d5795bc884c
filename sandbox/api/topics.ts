import { QuizStatus, UserLevel } from '../../src/core/model/enums.ts';
import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { TopicItem } from '../../src/core/model/records.ts';
import type { Call } from '../http/call.ts';
import { paged } from '../http/paged.ts';
import { notFound } from '../http/refusal.ts';
import { Reply } from '../http/reply.ts';
import type { Routes } from '../http/routes.ts';
import {
  COURSE_LEVELS,
  courseLevel,
  tagById,
  TAGS,
  TEST_TOPIC_ID,
  topicById,
  topicOfEntry,
  TOPICS,
  topicsOfLevel,
  topicsOfTag,
} from '../library/library.ts';
import type { Topic } from '../library/library.ts';
import { teacherById } from '../library/teachers.ts';
import { mayHear } from '../views/mayHear.ts';
import { lessonOn, lessonsByTopic, quizInfo } from '../views/topicButtons.ts';
import { hashtag, hashtagDetail, scheduledTopic, topicDetail, topicItem } from '../views/topicViews.ts';

/** Lists name a topic by its own id or by its entry in a hashtag. */
export function findTopic(id: number): Topic {
  const topic = topicById(id) ?? topicOfEntry(id);
  if (!topic) throw notFound('This topic does not exist.', ERROR_CODE.TOPIC_NOT_FOUND);
  return topic;
}

function findTag(id: number) {
  const tag = tagById(id);
  if (!tag) throw notFound('This hashtag does not exist.', ERROR_CODE.HASH_TAG_INVALID);
  return tag;
}

/** A hashtag's topics. A group room is for a level and those above it. */
function wantedOf(call: Call, tagId: number): Topic[] {
  const level = Number(call.query.level) || 0;
  return topicsOfTag(tagId).filter((topic) => level <= 0 || topic.level >= courseLevel(level));
}

const ownLevel = (call: Call) => topicsOfLevel(courseLevel(call.me.record.level));
const items = (call: Call, topics: Topic[]) => topics.map((topic) => topicItem(call.me, topic));

/** An entry's last digits name its topic, so each repetition leads to the same one. */
const repeated = (rows: TopicItem[], least: number): TopicItem[] => {
  const rounds = Math.max(1, Math.ceil(least / (rows.length || 1)));
  return Array.from({ length: rounds }, (_, round) =>
    rows.map((row) => ({ ...row, id: row.id + round * 1_000_000 })),
  ).flat();
};

const studied = (call: Call, topic: Topic) => lessonOn(call.me, topic) !== undefined;

/** Half of a level's topics today, the other half tomorrow. */
const today = (topics: Topic[]) => topics.filter((_, at) => at % 2 === 0);
const tomorrow = (topics: Topic[]) => topics.filter((_, at) => at % 2 === 1);

/** Those who have no level yet find all levels among the other topics. */
const hasLevel = (call: Call) => call.me.record.level !== UserLevel.TEST;

function topicsToday(call: Call) {
  const own = hasLevel(call) ? ownLevel(call) : [];
  const others = COURSE_LEVELS.map(topicsOfLevel).filter((topics) => topics[0]?.level !== own[0]?.level);
  return {
    same_level: today(own).map((topic) => scheduledTopic(call.me, topic, false)),
    difference_level: others
      .flatMap((topics) => today(topics).slice(0, 2))
      .map((topic) => scheduledTopic(call.me, topic, false)),
  };
}

const topicsTomorrow = (call: Call) =>
  (hasLevel(call) ? [ownLevel(call)] : COURSE_LEVELS.map(topicsOfLevel))
    .flatMap(tomorrow)
    .map((topic) => scheduledTopic(call.me, topic, true));

function search(call: Call) {
  const words = (call.query.keyword ?? '').toLowerCase().split(/\s+/).filter(Boolean);
  const found = TOPICS.filter((topic) => {
    const text = `${topic.title} ${topic.about} ${tagById(topic.hashtagId)?.name}`.toLowerCase();
    return topic.id !== TEST_TOPIC_ID && words.length > 0 && words.every((word) => text.includes(word));
  });
  const { envelope } = paged(call, items(call, found), 20, ({ id }) => id);
  return new Reply({ total_records: found.length, topic_hashtags: envelope.data }, { meta: envelope.meta });
}

const recordings = (call: Call) => {
  const topic = findTopic(call.id('topic_id'));
  return [...call.world.accounts.learners.values()].flatMap((person) =>
    person.lessons
      .filter((lesson) => lesson.topicId === topic.id && mayHear(call.me, person, lesson))
      .map((lesson) => ({ record: person.record, lesson })),
  );
};

export const topicRoutes: Routes = {
  'GET /v1.2/topics/on-going/talking-one-on-one': topicsToday,
  'GET /v1.2/topics/upcoming/talking-one-on-one': topicsTomorrow,
  'GET /v1.2/topics/suggest': (call) =>
    items(
      call,
      // The last ones belong to no course, so the learner doesn't meet today's topics again.
      TOPICS.filter(({ level }) => level === courseLevel(call.me.record.level))
        .filter((topic) => !studied(call, topic))
        .slice(-8),
    ),
  'GET /v1.2/topics/unfinished-quiz': (call) =>
    items(
      call,
      lessonsByTopic(call.me)
        .flatMap(({ topicId }) => topicById(topicId) ?? [])
        .filter((topic) => quizInfo(call.me, topic)?.quiz_status === QuizStatus.NOT_STARTED),
    ),
  'GET /v1.2/topics/trial': (call) => items(call, ownLevel(call).slice(0, 6)),
  'GET /v1.2/topics/learner-histories': (call) =>
    recordings(call).map(({ record, lesson }) => {
      const teacher = teacherById(lesson.moderatorId);
      return {
        id: lesson.id,
        user_history_id: lesson.id,
        user_id: record.id,
        username: record.name,
        user_avatar: record.avatar,
        moderator_id: lesson.moderatorId,
        moderator_name: teacher?.name,
        moderator_avatar: teacher?.avatar,
      };
    }),
  'GET /v1.2/topics/:id': (call) => topicDetail(findTopic(call.id()), [...call.world.accounts.learners.values()]),
  'GET /v1.2/hash-tags': (call) => {
    const tags = TAGS.map((tag) => ({ ...hashtag(tag), topic_count: wantedOf(call, tag.id).length }));
    return paged(
      call,
      tags.filter(({ topic_count }) => topic_count > 0),
      20,
      ({ id }) => id,
    );
  },
  'GET /v1.2/hash-tags/topics': (call) => {
    const topics = wantedOf(call, findTag(call.id('hash_tag_id')).id);
    return paged(call, repeated(items(call, topics), call.world.leastTopics), 20, ({ id }) => id);
  },
  'GET /v1.2/hash-tags/detail/:id': (call) => hashtagDetail(findTag(call.id())),
  'GET /search/type': search,
};
