/*
 * Turns the practice entries into complete learners, with all times counted back or forward from
 * one given `now`. Each learner gets lessons first, then packages, ratings, notes and
 * notifications, and at the end the totals on the record that are summed up from those lists.
 * Lessons stand newest first, and the ratings and the quiz rely on that order. Two learners get an
 * extra once the whole list is built: a booked trial and an answered quiz.
 */
import { EFavoriteStatus, RegistrationTopicStatus, UserLevel } from '../../src/core/model/enums.ts';
import type { InboxNotification } from '../../src/core/model/records.ts';
import { goalsOf } from '../library/goals.ts';
import { courseLevel, topicById, topicsOfLevel } from '../library/library.ts';
import { infoOf, planById } from '../library/plans.ts';
import type { Currency } from '../library/plans.ts';
import { quizOf } from '../library/quizzes.ts';
import { knownTeacher } from '../library/teachers.ts';
import { LESSON_MINUTES } from './configuration.ts';
import type { Learner, Lesson, OwnedPackage } from './learner.ts';
import { addLongHistory } from './longHistory.ts';
import { newLearner } from './newLearner.ts';
import { ENTRIES, PRACTICE_PASSWORD } from './practiceEntries.ts';
import type { Entry } from './practiceEntries.ts';
import { currencyOf } from './prices.ts';
import { savedNotes } from './savedNotes.ts';
import { DAY_SECONDS } from './spans.ts';
import { fillWordBook } from './wordBook.ts';

/** Of the learner's own course, one every other day. */
export const lessonsOf = ({ id, studied, record }: Pick<Entry, 'id' | 'studied' | 'record'>, now: number): Lesson[] =>
  topicsOfLevel(courseLevel(record.level ?? 0))
    .slice(0, studied)
    .map((topic, at) => {
      // With 3 studied topics the lessons began 6, 4 and 2 days ago, each 3 hours earlier still,
      // so even the latest one lies well in the past.
      const joinedAt = now - (studied - at) * 2 * DAY_SECONDS - 3 * 60 * 60;
      // Learner 1003 gets 100300, 100301 and so on. More than 100 lessons would run into the
      // numbers of the next learner.
      const number = id * 100 + at;
      const moderatorId = knownTeacher(id + at * 2);
      const leftAt = joinedAt + LESSON_MINUTES * 60;
      return { id: number, roomId: `room-${number}`, topicId: topic.id, moderatorId, joinedAt, leftAt, rated: 5 };
    })
    .reverse();

/**
 * A plan that the library doesn't know is left out without an error; the ids of the others keep
 * their place in `owns`.
 */
function packagesOf({ id, owns }: Entry, currency: Currency, now: number): OwnedPackage[] {
  return owns.flatMap(([planId, session_amount, remaining], at) => {
    const plan = planById(planId);
    if (!plan) return [];
    // Counted from now and not from a day of purchase, with 30 days to the month, so a package
    // here starts with its full time ahead.
    const expiresAt = now + plan.months * 30 * DAY_SECONDS;
    // The entry's number of sessions replaces the one of the plan.
    const info = { ...infoOf(plan, currency), session_amount };
    return { id: id * 10 + at, info, native: plan.native, remaining, expiresAt };
  });
}

/**
 * `bold` has to occur in `text` word for word, as indexOf would otherwise give an offset of -1.
 * "Welcome to Tavo" at the start of its text becomes offset 0, length 15.
 */
const notification = (id: number, received_at: number, text: string, bold: string, url = ''): InboxNotification => ({
  id,
  read_at: null,
  url,
  image: '',
  received_at,
  content: { text, highlights: [{ offset: text.indexOf(bold), length: bold.length }] },
});

/**
 * The steps build on each other: the currency is read from the finished learner, while ratings,
 * notes and totals are read from lists that were filled before them.
 */
function practiceLearner(entry: Entry, now: number): Learner {
  const { id, signIn, flow, country, record } = entry;
  const byPhone = !signIn.includes('@');
  // Accepted with any calling code, so that a newcomer anywhere gets in.
  const phone = byPhone ? { national: signIn.slice(1) } : undefined;
  const learner = newLearner(
    id,
    flow,
    country,
    { password: PRACTICE_PASSWORD, phone },
    {
      phone: byPhone ? signIn : null,
      email: byPhone ? null : signIn,
      nationality: country,
      avatar: `/images/learners/${id}.svg`,
      preference_hashtags: goalsOf(record.temp_level).slice(0, 2),
      ...record,
    },
  );
  learner.lessons = lessonsOf(entry, now);
  learner.packages = packagesOf(entry, currencyOf(learner), now);
  // The newest lesson alone gets a rating, ten minutes after its end. A learner without lessons
  // gets none, and the newest score below is then null.
  learner.ratings = learner.lessons.slice(0, 1).map(({ id: lesson, moderatorId, leftAt }) => ({
    id: lesson,
    moderatorId,
    level: learner.record.level,
    score: 4,
    createdAt: leftAt + 600,
  }));
  learner.teachers.set(knownTeacher(id), EFavoriteStatus.FAVORITE);
  if (id === 1004) {
    addLongHistory(learner, now);
    // Comes after the long history because the notes are drawn from learner.lessons as it stands
    // at this point.
    learner.notes = savedNotes(learner, now);
  }
  fillWordBook(learner);
  learner.notifications = [
    notification(
      id * 10 + 1,
      now - 2 * 60 * 60,
      'Three new topics about travel are waiting for you.',
      'Three new topics',
      'tavo://study',
    ),
    notification(
      id * 10,
      now - 2 * DAY_SECONDS,
      `Welcome to Tavo, ${record.name}! Your first lesson starts with hello.`,
      'Welcome to Tavo',
    ),
  ];
  learner.record.room_talk_count = learner.lessons.length;
  learner.record.newest_rating_score = learner.ratings[0]?.score ?? null;
  // Counts the sessions that were bought, not those left, and passes over packages with a price of
  // 0.
  learner.record.paid_session_count = learner.packages
    .filter(({ info }) => info.price > 0)
    .reduce((sum, { info }) => sum + info.session_amount, 0);
  return learner;
}

/** The trial lesson that waits for Hoa: tomorrow, at a full hour. */
function bookTrial(hoa: Learner, now: number): void {
  // The third topic of the level, as Hoa's entry has two behind her. Without a third topic nothing
  // is booked.
  const topic = topicsOfLevel(UserLevel.BEGINNER)[2];
  if (!topic) return;
  // Rounded up to the hour: at 10:20 the trial is tomorrow at 11:00, at 10:00 sharp it is tomorrow
  // at 10:00.
  const startAt = Math.ceil((now + DAY_SECONDS) / 3600) * 3600;
  hoa.bookings = [
    { id: 10_061, topicId: topic.id, moderatorId: 503, startAt, status: RegistrationTopicStatus.MOD_CONFIRMED },
  ];
}

/** Linh has done the quiz of her first lesson, with one mistake, and not yet that of the second. */
function answerQuiz(linh: Learner): void {
  // The last in the list is the oldest lesson, her first.
  const lesson = linh.lessons.at(-1);
  const topic = lesson && topicById(lesson.topicId);
  if (!topic) return;
  const questions = quizOf(topic);
  const answers = questions.map(({ question_id, answers: choices }, at) => {
    // The right choice has the same id as its question. The third question gets the first choice
    // with another id; if there is none, or for the other questions, the answer counts as correct.
    const answer = at === 2 ? choices.find(({ id }) => id !== question_id) : undefined;
    return [question_id, { answer: answer?.id ?? question_id, correct: !answer }] as const;
  });
  const { id, roomId } = lesson;
  linh.quizzes = [{ id: `quiz-${id}`, quizId: topic.id, roomId, questions, answers: new Map(answers) }];
}

/**
 * The extras go by id, so an entry that was taken out of the list just leaves its extra undone.
 */
export function practiceLearners(now: number): Learner[] {
  const learners = ENTRIES.map((entry) => practiceLearner(entry, now));
  const hoa = learners.find(({ record }) => record.id === 1006);
  if (hoa) bookTrial(hoa, now);
  const linh = learners.find(({ record }) => record.id === 1001);
  if (linh) answerQuiz(linh);
  return learners;
}
