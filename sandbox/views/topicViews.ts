import type { Hashtag, HashtagInfo, ScheduledTopic, TopicDetail, TopicItem } from '../../src/core/model/records.ts';
import { recordingOf } from '../http/recordings.ts';
import { entryOf, tagById, TAGS, topicsOfTag } from '../library/library.ts';
import type { Tag, Topic } from '../library/library.ts';
import { slidesOf } from '../library/slides.ts';
import type { Learner } from '../world/learner.ts';
import { lessonOn, quizInfo, topicButtons } from './topicButtons.ts';
import { wordView } from './wordView.ts';

export const picture = (kind: string, id: number | string) => `/images/${kind}/${id}.svg`;
/** An address in which the app writes the size that it needs. */
export const sized = (kind: string, id: number | string) => `/images/${kind}/${id}/_width_x_height_.svg`;

export function topicItem(learner: Learner, topic: Topic): TopicItem {
  const buttons = topicButtons(learner, topic);
  const quiz = quizInfo(learner, topic);
  return {
    id: entryOf(topic),
    topic_hashtag_id: entryOf(topic),
    topic_id: topic.id,
    hash_tag_id: topic.hashtagId,
    title: topic.title,
    topic_title: topic.title,
    image: picture('topics', topic.id),
    topic_image: picture('topics', topic.id),
    square_image: picture('topic-squares', topic.id),
    thumb: sized('topics', topic.id),
    topic_thumb: sized('topics', topic.id),
    level: topic.level,
    topic_level: topic.level,
    topic_type: topic.type as TopicItem['topic_type'],
    is_studied: quiz !== undefined,
    buttons,
    dropdown_buttons: buttons,
    ...(quiz ? { quiz_info: quiz, quiz_id: quiz.quiz_id, room_id: quiz.room_id } : {}),
  };
}

export const scheduledTopic = (learner: Learner, topic: Topic, tomorrow: boolean): ScheduledTopic => ({
  ...topicItem(learner, topic),
  id: topic.id,
  schedule_id: topic.id + (tomorrow ? 2000 : 1000),
  time_shift_id: 1,
  hash_tags: [{ hash_tag_id: topic.hashtagId, hash_tag_code: tagById(topic.hashtagId)?.code ?? '' }],
});

export const hashtag = (tag: Tag): Hashtag => ({
  id: tag.id,
  code: tag.code,
  image: picture('hashtags', tag.id),
  thumb: sized('hashtag-headers', tag.id),
  topic_thumb: sized('hashtag-headers', tag.id),
  topic_count: topicsOfTag(tag.id).length,
});

/** Its own page has its picture as a header. */
export const hashtagDetail = (tag: Tag): Hashtag => ({ ...hashtag(tag), image: picture('hashtag-headers', tag.id) });

export const hashtagInfo = (tag: Tag, order: number): HashtagInfo => ({
  ...hashtag(tag),
  hashtag_id: tag.id,
  name: tag.name,
  icon: picture('hashtag-icons', tag.id),
  order,
});

export function topicDetail(topic: Topic, learners: Learner[]): TopicDetail {
  const studied = learners.filter((learner) => lessonOn(learner, topic));
  const tag = tagById(topic.hashtagId) ?? TAGS[0];
  return {
    id: topic.id,
    title: topic.title,
    thumb: sized('topics', topic.id),
    image: picture('topics', topic.id),
    square_image: picture('topic-squares', topic.id),
    level: topic.level,
    type: topic.type as TopicDetail['type'],
    content: topic.about,
    hash_tags: tag
      ? [
          {
            hash_tag_id: tag.id,
            hash_tag_code: tag.code,
            topic_count: topicsOfTag(tag.id).length,
            image: picture('hashtag-headers', tag.id),
            topic_thumb: sized('hashtag-headers', tag.id),
          },
        ]
      : [],
    learning_objectives: [{ content: topic.objective }, { content: `Use ${topic.words.length} new words` }],
    user_slide: { contents: slidesOf(topic).map((_, page) => ({ src: picture('slides', `${topic.id}-${page}`) })) },
    outlines: topic.questions.map(({ id, text, answers: [first, second] }, at) => ({
      id,
      question: text,
      question_audio: recordingOf(text),
      // Questions come with a picture and without.
      ...(at === 0 ? { image: sized('topics', topic.id) } : {}),
      answer_1: first ? [first] : [],
      answer_2: second ? [second] : [],
      answer_1_audio: first ? [recordingOf(first)] : [],
      // Nobody has read out the second answers to the second questions yet.
      answer_2_audio: second && at === 0 ? [recordingOf(second)] : [],
    })),
    vocabs: topic.words.map((word) => ({ ...wordView(word), type: 0 })),
    top_learners: studied.slice(0, 5).map(({ record }) => ({ user_avatar: record.avatar ?? '' })),
    learner_count: studied.length,
  };
}
