/*
 * Looks back at lessons: lists them, opens replays, takes the learner's rating of the teacher and
 * reports what a lesson has completed. Lessons hang on the learner who had them and are found
 * there by lesson id or room id. Sound and level ratings are not sent directly; the answer holds a
 * page address with a ticket, issued only after the entry was found and, for a replay, after
 * mayHear has agreed. A teacher's rating is written onto the lesson itself, which then no longer
 * asks for one.
 */
import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { ClassHistoryRecord } from '../../src/core/model/records.ts';
import type { Call } from '../http/call.ts';
import { paged } from '../http/paged.ts';
import { notFound, Refusal } from '../http/refusal.ts';
import { said } from '../http/reply.ts';
import type { Routes } from '../http/routes.ts';
import { topicById } from '../library/library.ts';
import { teacherById } from '../library/teachers.ts';
import { mayHear } from '../views/mayHear.ts';
import { quizInfo } from '../views/topicButtons.ts';
import { picture, sized } from '../views/topicViews.ts';
import type { Learner, Lesson, LevelRating } from '../world/learner.ts';
import { personOf } from './users.ts';

/**
 * Takes the learner first, so that the result can be handed to map. This must be the learner who
 * had the lesson, not the one who looks at it, because the quiz details are worked out from both.
 */
const lessonRow =
  (learner: Learner) =>
  (lesson: Lesson): ClassHistoryRecord => {
    // A topic or teacher that is no longer found does not cost the row: the texts become empty and
    // the level 0. The quiz_info key is left out altogether when there is no quiz, and a lesson
    // without a ticket count stands for one ticket.
    const topic = topicById(lesson.topicId);
    const teacher = teacherById(lesson.moderatorId);
    const quiz = topic && quizInfo(learner, topic, lesson);
    return {
      id: lesson.id,
      room_id: lesson.roomId,
      topic_title: topic?.title ?? '',
      topic_thumb: sized('topics', lesson.topicId),
      topic_image: picture('topics', lesson.topicId),
      topic_level: topic?.level ?? 0,
      moderator_id: lesson.moderatorId,
      moderator_name: teacher?.name ?? '',
      moderator_avatar: teacher?.avatar ?? '',
      joined_at: lesson.joinedAt,
      left_at: lesson.leftAt,
      allowed_to_listen: !lesson.isSilent,
      ticket_count: lesson.tickets ?? 1,
      ...(quiz && { quiz_info: quiz }),
    };
  };

function replay(call: Call) {
  const id = call.whole('history_id');
  // The search covers all learners, because one may also listen to the lessons of others. A lesson
  // that does not exist and one that the caller may not hear end in the same error.
  for (const person of call.world.accounts.learners.values()) {
    const lesson = person.lessons.find((item) => item.id === id);
    if (lesson && mayHear(call.me, person, lesson)) {
      // Only listening to somebody else's lesson counts, and it counts for the listener.
      if (person !== call.me) call.me.record.room_listen_count += 1;
      return { embed_url: `/pages/replay?ticket=${call.world.tickets.issue(id)}` };
    }
  }
  throw notFound('This lesson cannot be heard.', ERROR_CODE.USER_HISTORY_DATA_IS_NOT_CORRECT);
}

const ratingRow = ({ id, moderatorId, level, score, createdAt }: LevelRating) => ({
  id,
  moderator_id: moderatorId,
  moderator_name: teacherById(moderatorId)?.name,
  moderator_avatar: teacherById(moderatorId)?.avatar,
  level,
  average_score: score,
  created_at: createdAt,
});

/**
 * Only the caller's own lessons are searched, so the room id of another learner's lesson finds
 * nothing.
 */
const lessonIn = ({ me }: Call, roomId: string) => me.lessons.find((lesson) => lesson.roomId === roomId);

/** There is something to rate once a lesson has ended, and only once. */
function teacherToRate(call: Call) {
  const lesson = lessonIn(call, call.query.room_id ?? '');
  const teacher = lesson && !lesson.rated ? teacherById(lesson.moderatorId) : undefined;
  return teacher ? { id: teacher.id, name: teacher.name, avatar: teacher.avatar } : null;
}

function rateTeacher(call: Call) {
  const lesson = lessonIn(call, call.text('room_id'));
  // Room and teacher must belong together in one lesson of the caller; a right room with the wrong
  // teacher is refused as well.
  if (!lesson || lesson.moderatorId !== call.whole('moderator_id')) {
    throw new Refusal('You had no lesson with this teacher.', ERROR_CODE.RATING_MODERATOR_ROOM_NOT_FINISHED);
  }
  const score = call.whole('score');
  // Zero has to stay out for another reason, too: teacherToRate takes a falsy rating for none at
  // all and would ask again.
  if (score < 1 || score > 5)
    throw new Refusal('Please choose one to five stars.', ERROR_CODE.SCORE_OF_CRITERION_IS_NOT_VALID);
  // Sent again, because the answer was lost, it counts once; what was changed by then counts as it is now.
  lesson.rated = score;
  return said('Thank you for your rating!');
}

/**
 * The scores route numbers these texts by their place: the second one under 3 gets 3 * 10 + 1 =
 * 31. A text put in between shifts the ids after it, and an eleventh under 3 would get 40, the
 * first id under 4.
 */
const REASONS: Record<number, string[]> = {
  1: ['Hard to understand', 'Unfriendly', 'Came too late', 'Bad connection'],
  2: ['Spoke too fast', 'Spoke too much', 'Did not correct me', 'Bad connection'],
  3: ['Could be more lively', 'Too few corrections', 'Too many corrections'],
  4: ['Friendly', 'Clear pronunciation', 'Good corrections'],
  5: ['Friendly', 'Clear pronunciation', 'Good corrections', 'Made me laugh', 'Well prepared'],
};

function completion(call: Call) {
  const lesson = lessonIn(call, call.query.room_id ?? '');
  const topic = lesson && topicById(lesson.topicId);
  // An unknown room, a lost topic and a lesson that was broken off look the same to the app.
  // Without a lesson there is no topic either, so the lines below can rely on both.
  if (!topic || lesson.isBrokenOff) return { is_room_completed: false, is_completed: false, objectives: [] };
  return {
    is_room_completed: true,
    is_completed: true,
    user_roadmap_id: topic.level,
    quiz_id: topic.id,
    room_id: lesson.roomId,
    objectives: [topic.objective, `Use ${topic.words.length} new words`],
    is_max_level: false,
    user_level: call.me.record.level,
  };
}

export const historyRoutes: Routes = {
  'GET /v1.2/room-history/user-histories': (call) =>
    paged(call, call.me.lessons.map(lessonRow(call.me)), 20, ({ id }) => id),
  'POST /v1.2/room-history/user-histories/listen': replay,
  'GET /v1.2/user-histories/recent': (call) => {
    const person = personOf(call, call.id('user_id'));
    // Here the viewer and the learner can be two people. The value of mayHear must therefore come
    // after the spread, where it replaces the one that lessonRow took from the lesson alone.
    return person.lessons
      .slice(0, 10)
      .map((lesson) => ({ ...lessonRow(person)(lesson), allowed_to_listen: mayHear(call.me, person, lesson) }));
  },
  'GET /v1.2/rating/user-level-histories': (call) => paged(call, call.me.ratings.map(ratingRow), 20, ({ id }) => id),
  'GET /v1.2/rating/user-level-histories/:id': (call) => {
    // Only the caller's own ratings are searched, so no ticket is issued for those of others.
    const rating = call.me.ratings.find(({ id }) => id === call.id());
    if (!rating) throw notFound('This rating does not exist.');
    return { embed_url: `/pages/rating?ticket=${call.world.tickets.issue(rating.id)}` };
  },
  'GET /v1.2/rating/moderator': teacherToRate,
  'POST /v1.2/rating/moderator': rateTeacher,
  'GET /v1.1/rating/moderator/scores': (call) =>
    Object.entries(REASONS).map(([score, texts]) => ({
      score: Number(score),
      comments: texts.map((content, at) => ({ id: Number(score) * 10 + at, content: call.say(content) })),
    })),
  'GET /v1.2/rooms/room-completion-info': completion,
};
